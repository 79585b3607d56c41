export type PermissionName = 'CAMERA' | 'READ_EXTERNAL_STORAGE' | 'WRITE_EXTERNAL_STORAGE';

/** The permissions that only Android knows. Other platforms ask by themselves, when something is used. */
export const permissions = {
  /** Android's API level. */
  level: null as number | null,
  isHeld: async (_name: PermissionName): Promise<boolean> => true,
  /** Ends as "granted", "denied", or "never_ask_again" when the user isn't asked any more. */
  request: async (_name: PermissionName): Promise<string> => 'granted',
};
