import {Platform} from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import {fileAddress} from './fileAddress';
import {withSystemSheet} from './systemSheet';

export interface SharedFile {
  /** A path, a file address or a data address. */
  path: string;
  /** MIME type. */
  type: string;
  message: string;
}

/** iOS names what is shared after its file. The next one of its type takes its place. */
async function named(address: string): Promise<string> {
  const [, extension, content] = address.match(/^data:\w+\/(\w+);base64,(.*)$/s) ?? [];
  if (Platform.OS !== 'ios' || !content) return address;
  const path = `${BlobUtil.fs.dirs.CacheDir}/KUV.${extension}`;
  await BlobUtil.fs.writeFile(path, content, 'base64');
  return fileAddress(path);
}

/** Opens the device's share sheet. Completes when the user has shared or cancelled. */
export async function shareFile({path, type, message}: SharedFile) {
  const url = await named(fileAddress(path));
  await withSystemSheet(() => Share.open({url, type, message, failOnCancel: false, useInternalStorage: true}));
}
