import * as Application from 'expo-application';
import {Platform} from 'react-native';

/** Returns the unique ID of the device, or an empty string if iOS doesn't provide one. */
export const deviceId = async (): Promise<string> =>
  Platform.OS === 'android' ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? '');
