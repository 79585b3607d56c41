import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {delay} from '@/core/clock';
import {requestLocationPermission} from '@/platform/location';
import {type PermissionName, permissions} from '@/platform/permissions';

/** API levels. On Android 13 and newer, the storage permissions can't be granted, and the app doesn't need them. */
const ANDROID_13 = 33;
const ANDROID_10 = 29;

const needsStoragePermission = () => (permissions.level ?? ANDROID_13) < ANDROID_13;

/**
 * Runs a permission request. If it rejects, resolves to `undefined` after a second, as the OS can't ask again at once.
 */
async function ignoreFailure(request: () => Promise<boolean>): Promise<boolean | undefined> {
  try {
    return await request();
  } catch {
    await delay(1000);
  }
}

async function requestPermission(name: PermissionName): Promise<boolean> {
  const isHeld = await permissions.isHeld(name);
  if (needsStoragePermission()) await permissions.request('WRITE_EXTERNAL_STORAGE');
  return isHeld || (await permissions.request(name)) === 'granted';
}

/** Requests access to the camera on Android. Resolves to `true` on other platforms. */
export const checkPermissionCamera = async () =>
  permissions.level === null || ignoreFailure(() => requestPermission('CAMERA'));

/** Requests the storage permissions on Android 12 and older. Resolves to `true` where they aren't needed. */
export const checkPermission = async () =>
  !needsStoragePermission() || ignoreFailure(() => requestPermission('READ_EXTERNAL_STORAGE'));

/**
 * Requests the permission to save an image on Android 10 to 12, and resolves to whether the user denies it. Resolves to
 * `false` if Android no longer asks the user. On older versions, `saveToGallery` requests the permission. Newer
 * versions don't need it.
 */
export async function isSavingRefused(): Promise<boolean> {
  if (!needsStoragePermission() || Number(permissions.level) < ANDROID_10) return false;
  if (await permissions.isHeld('READ_EXTERNAL_STORAGE')) return false;
  return (await permissions.request('WRITE_EXTERNAL_STORAGE')) === 'denied';
}

/** Requests access to the location of the device, and warns the user if it is denied. */
export const checkPermissionLocation = (warn: (message: FlashMessage) => void) =>
  ignoreFailure(async () => {
    const isGranted = await requestLocationPermission();
    if (!isGranted) warn({type: 'warn', header: 'กรุณาอนุญาตการเข้าถึง'});
    return isGranted;
  });
