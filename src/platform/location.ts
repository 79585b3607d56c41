import {requestForegroundPermissionsAsync} from 'expo-location';

/** Asks whether the app may know the position while it is used. */
export const askForLocation = async (): Promise<boolean> => (await requestForegroundPermissionsAsync()).granted;
