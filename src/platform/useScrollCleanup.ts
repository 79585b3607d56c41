import type {RefObject} from 'react';
import type {ViewInstance} from 'react-native';

/** Only has an effect in Firefox, where a new screen or dialog could otherwise open scrolled down. */
export const useScrollCleanup = (_area: RefObject<ViewInstance | null>) => {};
