import {delay} from '@/core/clock';
import {requestLocationPermission} from '@/platform/location';
import {type PermissionName, permissions} from '@/platform/permissions';

/** From Android 13 on the storage permissions can't be granted, and nothing that the app does needs them. */
const ANDROID_13 = 33;
const ANDROID_10 = 29;

const needsStoragePermission = () => (permissions.level ?? ANDROID_13) < ANDROID_13;

/** A failed question ends without an answer, after the pause that the system needs to ask again. */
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

/** Asks for the camera. */
export const checkPermissionCamera = async () =>
  permissions.level === null || ignoreFailure(() => requestPermission('CAMERA'));

/** Asks for the files that other apps have stored. */
export const checkPermission = async () =>
  !needsStoragePermission() || ignoreFailure(() => requestPermission('READ_EXTERNAL_STORAGE'));

/** Whether the user refuses to let the app store a picture. The gallery of older versions asks by itself. */
export async function isSavingRefused(): Promise<boolean> {
  if (!needsStoragePermission() || Number(permissions.level) < ANDROID_10) return false;
  if (await permissions.isHeld('READ_EXTERNAL_STORAGE')) return false;
  return (await permissions.request('WRITE_EXTERNAL_STORAGE')) === 'denied';
}

interface Warning {
  type: 'warn';
  header: string;
}

/** Asks for the position, and tells the user when it was refused. */
export const checkPermissionLocation = (warn: (warning: Warning) => void) =>
  ignoreFailure(async () => {
    const isGranted = await requestLocationPermission();
    if (!isGranted) warn({type: 'warn', header: 'กรุณาอนุญาตการเข้าถึง'});
    return isGranted;
  });
