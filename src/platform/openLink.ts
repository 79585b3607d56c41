import {Linking} from 'react-native';

/** Opens an address outside the app. Completes with whether the device could; the screen stays as it is. */
export async function openLink(address?: string | null) {
  if (!address) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
