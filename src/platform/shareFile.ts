import Share from 'react-native-share';
import {fileAddress} from './fileAddress';

export interface SharedFile {
  /** A path, a file address or a data address. */
  path: string;
  /** MIME type. */
  type: string;
  message: string;
}

/** Opens the device's share sheet. Completes when the user has shared or cancelled. */
export async function shareFile({path, type, message}: SharedFile) {
  await Share.open({url: fileAddress(path), type, message, failOnCancel: false, useInternalStorage: true});
}
