import {Platform} from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import {withSystemSheet} from './systemSheet';
import {toFileUrl} from './toFileUrl';

export interface SharedFile {
  /** A path, a file address or a data address. */
  path: string;
  /** MIME type. */
  type: string;
  message: string;
}

/** Puts a file where it can be shared as it should. The next one of its name takes its place. */
async function prepareForSharing(address: string): Promise<string> {
  const {dirs, cp, writeFile} = BlobUtil.fs;
  // iOS names what is shared after its file.
  const [, extension, content] = address.match(/^data:\w+\/(\w+);base64,(.*)$/s) ?? [];
  if (Platform.OS === 'ios' && content) {
    const path = `${dirs.CacheDir}/KUV.${extension}`;
    await writeFile(path, content, 'base64');
    return toFileUrl(path);
  }
  // Pictures of a view lie where the device has the most room. Other apps get none of those outside the inner storage.
  if (address.includes('/Android/data/')) {
    const path = `${dirs.CacheDir}/${address.split('/').pop()}`;
    await cp(address, path);
    return toFileUrl(path);
  }
  return address;
}

/** Opens the device's share sheet. Completes when the user has shared or cancelled. */
export async function shareFile({path, type, message}: SharedFile) {
  const url = await prepareForSharing(toFileUrl(path));
  await withSystemSheet(() => Share.open({url, type, message, failOnCancel: false, useInternalStorage: true}));
}
