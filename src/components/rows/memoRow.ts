import {memoField} from '@/kit/base/memoField';

/** Memoises a list row, so that it only re-renders when its data has changed. It always calls the latest handlers. */
export const memoRow = memoField;
