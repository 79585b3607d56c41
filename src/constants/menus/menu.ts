import {frozen} from '@/core/frozen';
import type {MenuItem} from '@/core/types/tables';

/**
 * A menu table. Ids may be repeated or out of order, so use the index as the React key. The id 99 marks an empty cell
 * that completes the last row of a two-column grid.
 */
export const menu = (entries: readonly MenuItem[]) => frozen(entries);
