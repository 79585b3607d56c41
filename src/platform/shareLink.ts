import Share from 'react-native-share';
import {openUnlessSystemSheetIsOpen} from './systemSheet';

export interface SharedLink {
  url?: string;
  /** The text to share. It precedes the URL, if there is one. */
  message: string;
}

/**
 * Opens the device's share sheet for a text or link. Resolves to whether the text was copied to the clipboard instead,
 * which only happens in browsers, if the share sheet can't be opened.
 */
export async function shareLink({url, message}: SharedLink): Promise<boolean> {
  await openUnlessSystemSheetIsOpen(() => Share.open({url, message, failOnCancel: false}));
  return false;
}
