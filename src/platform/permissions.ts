export type PermissionName = 'CAMERA' | 'READ_EXTERNAL_STORAGE' | 'WRITE_EXTERNAL_STORAGE';

/**
 * Functions that check and request Android's permissions. On other platforms, all permissions are treated as granted,
 * as functions such as `takePhotoIfAllowed` ask for access themselves.
 */
export const permissions = {
  /** Android's API level, or `null` on other platforms. */
  level: null as number | null,
  isHeld: async (_name: PermissionName): Promise<boolean> => true,
  /** Resolves to "granted" or "denied", or to "never_ask_again" if Android no longer asks the user. */
  request: async (_name: PermissionName): Promise<string> => 'granted',
};
