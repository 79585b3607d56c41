import {settings} from '@/core/config';

/** Key of the session record in the device's storage. */
export const KEY_STORAGE = settings.storageKey;

/** Passphrase with which the session record is encrypted. */
export const KEY_HASH = settings.storagePassPhrase;
