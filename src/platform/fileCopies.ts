import {Platform} from 'react-native';
import BlobUtil from 'react-native-blob-util';

/** Where pictures are put that were picked, resized or signed, documents that were picked, and files to be shared. */
const FOLDER = /^(copies|ImagePicker|ImageManipulator|DocumentPicker|png|Download|ReactNative|.+-Inbox)$/;
/** Beside them lie stamped photos, documents that were shown, pictures of a view, and on iOS what was downloaded. */
const FILE = /\.(jpe?g|png|pdf)(\.tmp)?$/i;

const CONTAINER = /\/Data\/Application\/[^/]+/;

/** What the device doesn't let be read holds nothing. */
const listFolder = async (folder: string): Promise<string[]> => {
  const names: string[] = await BlobUtil.fs.ls(folder).catch(() => []);
  return names.map((name) => `${folder}/${name}`);
};
const isNamed = (pattern: RegExp) => (path: string) => pattern.test(path.slice(path.lastIndexOf('/') + 1));

/** The pictures and documents that the app has copied or made for itself. What the user has stored isn't among them. */
export const fileCopies = {
  /** Their paths. */
  async list(): Promise<string[]> {
    const {CacheDir, DocumentDir, SDCardDir} = BlobUtil.fs.dirs;
    const other = Platform.OS === 'android' ? `${SDCardDir}/../cache` : `${CacheDir}/../../tmp`;
    const places = [CacheDir, DocumentDir, other];
    const found = (await Promise.all(places.map(listFolder))).flat();
    const inFolders = await Promise.all(found.filter(isNamed(FOLDER)).map(listFolder));
    return [...found.filter(isNamed(FILE)), ...inFolders.flat()];
  },

  /** Where a file stands now: an update moves all that an iPhone has stored for the app. Nothing when it's gone. */
  async find(uri: string): Promise<string | undefined> {
    const own = BlobUtil.fs.dirs.DocumentDir.match(CONTAINER)?.[0];
    const now = own ? uri.replace(CONTAINER, own) : uri;
    return (await BlobUtil.fs.exists(decodeURI(now.replace('file://', '')))) ? now : undefined;
  },

  remove: (path: string): Promise<void> => BlobUtil.fs.unlink(path),
};
