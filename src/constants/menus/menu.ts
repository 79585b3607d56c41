import {frozen} from '@/core/frozen';
import type {MenuItem} from '@/core/types/tables';

/**
 * A menu table. Ids need not be unique or in order, so whoever draws a menu keys its entries by position.
 * The id 99 marks an empty cell that keeps a grid of two columns even.
 */
export const menu = (entries: readonly MenuItem[]) => frozen(entries);
