import {
  Accuracy,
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

/** Returns the position of the device, which may be a few seconds old. Rejects if it can't be determined in time. */
export async function readPosition(): Promise<Position> {
  const read = async () =>
    (await getLastKnownPositionAsync({maxAge: MAX_AGE})) ?? (await getCurrentPositionAsync({accuracy: Accuracy.High}));
  const giveUp = async () => {
    await delay(TIMEOUT);
    throw new Error('The position was not determined in time.');
  };
  return (await Promise.race([read(), giveUp()])).coords;
}
