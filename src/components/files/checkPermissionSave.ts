import {saveToCameraRoll} from '@/core/device/gallery';
import {checkPermission} from '@/core/device/permissions';

/** Saves a picture into the gallery: true when it is there, false when the user refused, nothing when it failed. */
export async function checkPermissionSave(path: string): Promise<boolean | undefined> {
  const isAllowed = await checkPermission();
  if (!isAllowed) return isAllowed;
  return (await saveToCameraRoll(path)) === null ? undefined : true;
}
