import {frozen} from '@/core/frozen';
import type {RowsOf} from '@/core/types/tables';

/** What of a record is shown, and in which order. The compiler knows the record's keys. */
export const rowsOf = <Item>(list: RowsOf<Item>) => frozen(list);
