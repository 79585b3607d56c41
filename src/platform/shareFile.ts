import {Platform} from 'react-native';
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

/** Name without extension for files that are shared as `data:` URLs. The recipient sees it. */
const FILE_NAME = 'KUV';

/**
 * Returns a URL from which the file can be shared, and copies the file if necessary. A copy replaces the previous one
 * with the same name.
 */
async function prepareForSharing(url: string): Promise<string> {
  const {dirs, cp, writeFile} = BlobUtil.fs;
  // iOS uses the file name as the title of the shared content, so a `data:` URL is saved as a file.
  const [, extension, content] = url.match(/^data:\w+\/(\w+);base64,(.*)$/s) ?? [];
  if (Platform.OS === 'ios' && content) {
    const path = `${dirs.CacheDir}/${FILE_NAME}.${extension}`;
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
  const url = await prepareForSharing(toFileUrl(path));
  await openUnlessSystemSheetIsOpen(() =>
    // Android uses `filename` for `data:` URLs. By default, the name would be a long number.
    Share.open({url, type, message, filename: FILE_NAME, failOnCancel: false, useInternalStorage: true}),
  );
}
