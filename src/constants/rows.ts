import {frozen} from '@/core/frozen';
import type {RowsOf} from '@/core/types/tables';

/** Creates the rows that show a record. The compiler checks that each `ref` is a key of the record. */
export const rowsOf = <Item>(list: RowsOf<Item>) => frozen(list);
