import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {useSendOnce} from '@/components/screen/useSendOnce';
import type {ResponseEnvelope} from '@/core/types/records';

interface DeletableRows<T> {
  /** What tells a row from the others. */
  getKey: (row: T) => unknown;
  deleteRow: (row: T) => Promise<ResponseEnvelope<unknown>>;
  /** Asks the server for all rows. */
  fetchRows: () => Promise<ResponseEnvelope<readonly T[]>>;
  /** Changes the rows that are shown. */
  changeRows: (edit: (rows: readonly T[]) => T[]) => void;
  /** Shows what the server holds now. It leaves the search alone: the user may be deleting several rows that it found. */
  load: () => unknown;
  /** Its loading card covers the list meanwhile. */
  screen: ScreenProps;
}

/** Deletes rows of a list. After a lost answer the server's list tells whether a row has gone. */
export function useRowDeletion<T>({getKey, deleteRow, fetchRows, changeRows, load, screen}: DeletableRows<T>) {
  const request = useRequest(screen);
  const sendOnce = useSendOnce();
  return async (row: T) => {
    const isOther = (other: T) => getKey(other) !== getKey(row);
    const isGone = async () => {
      const {success, result} = await fetchRows();
      return success && result.every(isOther);
    };
    await request(
      () => sendOnce({key: getKey(row)}, () => deleteRow(row), isGone, {arrivalLimitMs: 0}),
      () => changeRows((rows) => rows.filter(isOther)),
    );
    // One that was refused may have been deleted elsewhere.
    await load();
  };
}
