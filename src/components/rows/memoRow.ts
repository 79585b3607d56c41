import {memoField} from '@/kit/base/memoField';

/** Redraws a list row, like a form field, only when what it shows has changed, and lets it call the newest handlers. */
export const memoRow = memoField;
