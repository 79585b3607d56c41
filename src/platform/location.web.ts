import {MAX_AGE, type Position, TIMEOUT} from './locationTypes';

const read = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((found, failed) => navigator.geolocation.getCurrentPosition(found, failed, options));

/**
 * Asks for permission to locate the device. Browsers only ask when a position is requested, so this requests one.
 * Resolves once the user has answered, without waiting for the position.
 */
export const requestLocationPermission = (): Promise<boolean> =>
  read({timeout: 1, maximumAge: Number.POSITIVE_INFINITY}).then(
    () => true,
    ({code, PERMISSION_DENIED}: GeolocationPositionError) => code !== PERMISSION_DENIED,
  );

/** Returns the position of the device, which may be a few seconds old. Rejects if it can't be determined in time. */
export const readPosition = async (): Promise<Position> =>
  (await read({enableHighAccuracy: true, timeout: TIMEOUT, maximumAge: MAX_AGE})).coords;
