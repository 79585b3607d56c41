import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import {openUnlessSystemSheetIsOpen} from './systemSheet';
import {toFileUrl} from './toFileUrl';

export interface SharedFile {
  /** A path, or a `file:`, `data:` or `blob:` URL. */
  path: string;
  /** MIME type. */
  type: string;
  message: string;
}

/**
 * Returns a name without extension for a file that is passed as a `data:` URL. The recipient sees the name. It contains
 * the time, as another app may still be reading the previously shared file.
 */
const createFileName = () => `KUV-${new Date().toTimeString().slice(0, 8).replaceAll(':', '')}`;

/** Returns the URL of a file that other apps can read, and copies the file if necessary. */
async function prepareForSharing(url: string): Promise<string> {
  const {dirs, cp, writeFile} = BlobUtil.fs;
  const [, extension, content] = url.match(/^data:\w+\/(\w+);base64,(.*)$/s) ?? [];
  if (extension) {
    const path = `${dirs.CacheDir}/${createFileName()}.${extension}`;
    await writeFile(path, content, 'base64');
    return toFileUrl(path);
  }
  // Other apps can't read `/Android/data/`, where captured views may be stored, so the file is copied.
  if (url.includes('/Android/data/')) {
    const path = `${dirs.CacheDir}/${url.split('/').pop()}`;
    await cp(url, path);
    return toFileUrl(path);
  }
  return url;
}

/** Opens the device's share sheet for a file. Resolves when the user has shared the file or cancelled. */
export async function shareFile({path, type, message}: SharedFile) {
  await openUnlessSystemSheetIsOpen(async () => {
    // Only copies the file if the share sheet can open. Otherwise, the copy could replace a file that is being shared.
    const url = await prepareForSharing(toFileUrl(path));
    await Share.open({url, type, message, failOnCancel: false});
  });
}
