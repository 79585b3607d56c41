import {delay} from '@/core/clock';
import {requestLocationPermission} from '@/platform/location';
import {type PermissionName, permissions} from '@/platform/permissions';

/** From Android 13 on the storage permissions can't be granted, and nothing that the app does needs them. */
const STORAGE_IS_FREE = 33;
const SCOPED_STORAGE = 29;

const guardsStorage = () => (permissions.level ?? STORAGE_IS_FREE) < STORAGE_IS_FREE;

/** A failed question ends without an answer, after the pause that the system needs to ask again. */
async function askSafely(ask: () => Promise<boolean>): Promise<boolean | undefined> {
  try {
    return await ask();
  } catch {
    await delay(1000);
  }
}

async function obtain(name: PermissionName): Promise<boolean> {
  const isHeld = await permissions.isHeld(name);
  if (guardsStorage()) await permissions.request('WRITE_EXTERNAL_STORAGE');
  return isHeld || (await permissions.request(name)) === 'granted';
}

/** Asks for the camera. */
export const checkPermissionCamera = async () => permissions.level === null || askSafely(() => obtain('CAMERA'));

/** Asks for the files that other apps have stored. */
export const checkPermission = async () => !guardsStorage() || askSafely(() => obtain('READ_EXTERNAL_STORAGE'));

/** Whether the user refuses to let the app store a picture. The gallery of older versions asks by itself. */
export async function isSavingRefused(): Promise<boolean> {
  if (!guardsStorage() || Number(permissions.level) < SCOPED_STORAGE) return false;
  if (await permissions.isHeld('READ_EXTERNAL_STORAGE')) return false;
  return (await permissions.request('WRITE_EXTERNAL_STORAGE')) === 'denied';
}

interface Warning {
  type: 'warn';
  header: string;
}

/** Asks for the position, and tells the user when it was refused. */
export const checkPermissionLocation = (warn: (warning: Warning) => void) =>
  askSafely(async () => {
    const isGranted = await requestLocationPermission();
    if (!isGranted) warn({type: 'warn', header: 'กรุณาอนุญาตการเข้าถึง'});
    return isGranted;
  });
