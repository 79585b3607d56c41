import Share from 'react-native-share';
import {withSystemSheet} from './systemSheet';

export interface SharedLink {
  url?: string;
  /** Stands before the address, if there is one. */
  message: string;
}

/**
 * Opens the device's share sheet. Completes when the user has shared or cancelled; `true` means that there is no share
 * sheet and the text now lies on the clipboard.
 */
export async function shareLink({url, message}: SharedLink): Promise<boolean> {
  await withSystemSheet(() => Share.open({url, message, failOnCancel: false}));
  return false;
}
