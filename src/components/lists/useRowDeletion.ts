import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {useSendOnce} from '@/components/screen/useSendOnce';
import type {ResponseEnvelope} from '@/core/types/records';

interface DeletableRows<T> {
  getKey: (row: T) => unknown;
  deleteRow: (row: T) => Promise<ResponseEnvelope<unknown>>;
  /** Fetches all rows, to check whether a row has already been deleted. */
  fetchRows: () => Promise<ResponseEnvelope<readonly T[]>>;
  /** Updates the rows on the screen. */
  changeRows: (edit: (rows: readonly T[]) => T[]) => void;
  /** Reloads the rows. Must not reset the search, as the user may want to delete several of the rows found. */
  load: () => unknown;
  /** The screen's props, to show its loading card while a row is being deleted. */
  screen: ScreenProps;
}

/**
 * Returns a function that deletes a row of a list. If the response is lost, checks on the server whether the row still
 * exists.
 */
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
    // Also reloads if the server has refused the deletion, as the row may have been deleted on another device.
    await load();
  };
}
