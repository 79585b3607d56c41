import {MAX_AGE, type Position, TIMEOUT} from './locationTypes';

const read = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((found, failed) => navigator.geolocation.getCurrentPosition(found, failed, options));

/** Asks whether the page may know the position. A browser only asks when one is read; this one isn't waited for. */
export const requestLocationPermission = (): Promise<boolean> =>
  read({timeout: 1, maximumAge: Number.POSITIVE_INFINITY}).then(
    () => true,
    ({code, PERMISSION_DENIED}: GeolocationPositionError) => code !== PERMISSION_DENIED,
  );

/** Where the device is, or was moments ago. Fails when that isn't known in time. */
export const readPosition = async (): Promise<Position> =>
  (await read({enableHighAccuracy: true, timeout: TIMEOUT, maximumAge: MAX_AGE})).coords;
