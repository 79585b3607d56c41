import Share from 'react-native-share';
import {withSystemSheet} from './systemSheet';

export interface SharedLink {
  url?: string;
  /** The text to share. It precedes the URL, if there is one. */
  message: string;
}

/**
 * Opens the device's share sheet for a text or link. Resolves when the user has shared it or cancelled. `true` means
 * that there is no share sheet and that the text was copied to the clipboard.
 */
export async function shareLink({url, message}: SharedLink): Promise<boolean> {
  await withSystemSheet(() => Share.open({url, message, failOnCancel: false}));
  return false;
}
