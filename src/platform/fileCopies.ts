import {Platform} from 'react-native';
import BlobUtil from 'react-native-blob-util';

/** Names of folders for picked and resized images, signatures, documents, and captured views on iOS. */
const FOLDER = /^(copies|ImagePicker|ImageManipulator|DocumentPicker|png|ReactNative|.+-Inbox)$/;
/**
 * Names of images and PDFs outside these folders, such as cached and shared PDFs, captured views on Android, and
 * stamped photos and downloads on iOS.
 */
const FILE = /\.(jpe?g|png|pdf)(\.tmp)?$/i;

const CONTAINER = /\/Data\/Application\/[^/]+/;

/** Returns the paths of all files and folders in a folder, or an empty array if the folder can't be read. */
const listFolder = async (folder: string): Promise<string[]> => {
  const names: string[] = await BlobUtil.fs.ls(folder).catch(() => []);
  return names.map((name) => `${folder}/${name}`);
};
const isNamed = (pattern: RegExp) => (path: string) => pattern.test(path.slice(path.lastIndexOf('/') + 1));

/**
 * Functions for the images and documents in the app's own storage. Files in the user's gallery and downloads aren't
 * included.
 */
export const fileCopies = {
  /** Returns the paths of the images and documents. For a signature, returns the path of its folder. */
  async list(): Promise<string[]> {
    const {CacheDir, DocumentDir, SDCardDir} = BlobUtil.fs.dirs;
    const tempFolder = Platform.OS === 'android' ? `${SDCardDir}/../cache` : `${CacheDir}/../../tmp`;
    const folders = [CacheDir, DocumentDir, tempFolder];
    const found = (await Promise.all(folders.map(listFolder))).flat();
    const inFolders = await Promise.all(found.filter(isNamed(FOLDER)).map(listFolder));
    return [...found.filter(isNamed(FILE)), ...inFolders.flat()];
  },

  /**
   * Returns the current URI of a file, or `undefined` if it no longer exists. On iPhones, each update of the app moves
   * all its files.
   */
  async find(uri: string): Promise<string | undefined> {
    const container = BlobUtil.fs.dirs.DocumentDir.match(CONTAINER)?.[0];
    const currentUri = container ? uri.replace(CONTAINER, container) : uri;
    return (await BlobUtil.fs.exists(decodeURI(currentUri.replace('file://', '')))) ? currentUri : undefined;
  },

  remove: (path: string): Promise<void> => BlobUtil.fs.unlink(path),

  /**
   * Removes the images that React Native has downloaded and cached on Android, where it ignores `Cache-Control`. It
   * recreates the folder for the next image.
   */
  async removeCachedImages() {
    if (Platform.OS !== 'android') return;
    // Rejects if there are no cached images.
    await BlobUtil.fs.unlink(`${BlobUtil.fs.dirs.CacheDir}/image_cache`).catch(() => {});
  },
};
