import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {form_nopaid, form_paid} from '@/constants/sales/commissionReport';
import {route} from '@/core/navigation/navigate';
import type {CommissionRow} from '@/core/records/commission';
import type {RowsOf} from '@/core/types/tables';

const createCommissionRow = (rows: RowsOf<CommissionRow>) =>
  memoRow(({item}: {item: CommissionRow}) => (
    <JobCard item={item} rows={rows} onPress={() => route('ComInfo', {item, type: ''})} />
  ));

export const RenderNoPaid = createCommissionRow(form_nopaid);
export const RenderPaid = createCommissionRow(form_paid);

/** Returns the key of a row. It includes `count`, as a life policy can have a row for each commission payment. */
export const getCommissionKey = ({quo_num, count}: CommissionRow) => `${quo_num} ${count ?? ''}`;
