import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import {delay} from '@/core/clock';
import {MAX_AGE, type Position, TIMEOUT} from './locationTypes';

/** Asks whether the app may know the position while it is used. A rough one will do: who allows that isn't asked again. */
export const requestLocationPermission = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted || (await requestForegroundPermissionsAsync()).granted;

/** Where the device is, or was moments ago. Fails when that isn't known in time. */
export async function readPosition(): Promise<Position> {
  const read = async () =>
    (await getLastKnownPositionAsync({maxAge: MAX_AGE})) ?? (await getCurrentPositionAsync({accuracy: Accuracy.High}));
  const giveUp = async () => {
    await delay(TIMEOUT);
    throw new Error('The position takes too long.');
  };
  return (await Promise.race([read(), giveUp()])).coords;
}
