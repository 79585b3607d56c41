import {frozen} from '@/core/frozen';

/** The keys under which a COVID plan holds its conditions, in the order in which they are shown. */
export const form_remark_covid = frozen(Array.from({length: 9}, (_, index) => ({ref: `remark${index + 1}` as const})));
