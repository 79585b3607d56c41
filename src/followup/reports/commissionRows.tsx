import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {form_nopaid, form_paid} from '@/constants/sales/commissionReport';
import {route} from '@/core/navigation/navigate';
import type {CommissionRow} from '@/core/records/commission';
import type {RowsOf} from '@/core/types/tables';

const jobWith = (rows: RowsOf<CommissionRow>) =>
  memoRow(({item}: {item: CommissionRow}) => (
    <JobCard item={item} rows={rows} onPress={() => route('ComInfo', {item, type: ''})} />
  ));

export const RenderNoPaid = jobWith(form_nopaid);
export const RenderPaid = jobWith(form_paid);

/** A life policy earns with each of its payments. */
export const keyOfCommission = ({quo_num, count}: CommissionRow) => `${quo_num} ${count ?? ''}`;
