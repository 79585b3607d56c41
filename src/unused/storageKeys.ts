import {settings} from '@/core/config';

/** Key of the session record in the device's storage. */
export const KEY_STORAGE = settings.storageKey;

/** Passphrase for decrypting the session record. */
export const KEY_HASH = settings.storagePassPhrase;
