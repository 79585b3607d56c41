import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import {delay} from '@/core/clock';
import {MAX_AGE, type Position, TIMEOUT} from './locationTypes';

/**
 * Asks for permission to locate the device while the app is in use. An approximate position is sufficient, so users who
 * have allowed that aren't asked again.
 */
export const requestLocationPermission = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted || (await requestForegroundPermissionsAsync()).granted;

/**
 * Returns the position of the device, which may be a few seconds old. Rejects if it can't be determined in time. If
 * location services are off, Android first asks the user to turn them on, which doesn't count towards the time limit.
 */
export async function readPosition(): Promise<Position> {
  // Rejects if the user refuses. The position may still be found by GPS.
  await enableNetworkProviderAsync().catch(() => {});
  const read = async () =>
    (await getLastKnownPositionAsync({maxAge: MAX_AGE})) ??
    // Without `mayShowUserSettingsDialog`, Android would ask the user again.
    (await getCurrentPositionAsync({accuracy: Accuracy.High, mayShowUserSettingsDialog: false}));
  const giveUp = async () => {
    await delay(TIMEOUT);
    throw new Error('The position was not determined in time.');
  };
  return (await Promise.race([read(), giveUp()])).coords;
}
