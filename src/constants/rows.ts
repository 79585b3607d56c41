import {frozen} from '@/core/frozen';
import type {DisplayRow} from '@/core/types/tables';

/** A display schema: what of a record is shown, and in which order. */
export const rows = (list: readonly DisplayRow[]) => frozen(list);
