import * as Application from 'expo-application';
import {Platform} from 'react-native';

/** The device's unique id. */
export const deviceId = async (): Promise<string> =>
  Platform.OS === 'android' ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? '');
