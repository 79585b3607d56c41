import {settings} from '@/core/config';

/** The entry of the device's store that holds the session record. */
export const KEY_STORAGE = settings.storageKey;

/** The pass phrase of that record. */
export const KEY_HASH = settings.storagePassPhrase;
