import {frozen} from '@/core/frozen';
import type {MenuItem} from '@/core/types/tables';

/**
 * Creates a menu. Its items are shown in the given order, regardless of their ids. The id 99 marks an empty cell in a
 * two-column grid.
 */
export const menu = (entries: readonly MenuItem[]) => frozen(entries);
