import {Linking} from 'react-native';

/** Opens an address outside the app. One that the device can't open is ignored. */
export async function openLink(address?: string) {
  if (!address) return;
  try {
    await Linking.openURL(address);
  } catch {
    // The screen stays as it is.
  }
}
