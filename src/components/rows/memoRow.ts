import {memoField} from '@/kit/base/memoField';

/**
 * Memoises a list row, so that it only re-renders if a prop other than a callback has changed. The row always calls the
 * latest callbacks.
 */
export const memoRow = memoField;
