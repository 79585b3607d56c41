import {memoField} from '@/kit/base/memoField';

/**
 * Re-renders a list row, like a form field, only when its data has changed. The row always calls the latest handlers.
 */
export const memoRow = memoField;
