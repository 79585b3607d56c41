import {saveToCameraRoll} from '@/core/device/gallery';
import {checkPermission} from '@/core/device/permissions';

/**
 * Saves an image to the gallery. Resolves to `true` if it was saved, `false` if the user has denied the permission, and
 * `undefined` after an error.
 */
export async function checkPermissionSave(path: string): Promise<boolean | undefined> {
  const isAllowed = await checkPermission();
  if (!isAllowed) return isAllowed;
  return (await saveToCameraRoll(path)) === null ? undefined : true;
}
