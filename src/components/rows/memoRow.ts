import {memoField} from '@/kit/base/memoField';

/**
 * Memoises a list row, so that it only re-renders when its data has changed. New callbacks take effect without a
 * re-render.
 */
export const memoRow = memoField;
