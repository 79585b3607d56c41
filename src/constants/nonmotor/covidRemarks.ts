import {frozen} from '@/core/frozen';

/** Keys of a COVID plan's terms and conditions, in display order. */
export const form_remark_covid = frozen(Array.from({length: 9}, (_, index) => ({ref: `remark${index + 1}` as const})));
