import {saveToCameraRoll} from '@/core/device/gallery';
import {checkPermission} from '@/core/device/permissions';

/**
 * Saves an image to the gallery. Resolves to `true` if it was saved, `false` if the user has denied Android's storage
 * permission, and `undefined` if saving has failed for another reason.
 */
export async function checkPermissionSave(path: string): Promise<boolean | undefined> {
  const isAllowed = await checkPermission();
  if (!isAllowed) return isAllowed;
  return (await saveToCameraRoll(path)) === null ? undefined : true;
}
