/*
 * Draws one contract as a `JobCard`, with rows chosen by the contract's `flow` and a due date in
 * bold red once it has passed.
 */
import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {boldRed} from '@/constants/emphasis';
import {getInstallmentform} from '@/constants/jobs/jobLists';
import {checkOverTime} from '@/core/lib/dates/dueDates';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {InstallmentListItem} from '@/core/records/installment';

interface RenderListInstallmentProps {
  item: InstallmentListItem;
  index?: number;
  onPress?: () => void;
}

/** An instalment contract in the contract list. */
export const RenderListInstallment = memoRow(({item, index, onPress = () => {}}: RenderListInstallmentProps) => {
  const {flow, next_date, tel} = item;
  // A contract without a due date is not overdue, and its date isn't checked.
  const isOverdue = !!next_date && checkOverTime(next_date);
  // The red style comes before the spread, so a `valueStyle` of the row itself would win. The row
  // is copied, not changed.
  const rows = getInstallmentform(flow).map((row) =>
    isOverdue && row.ref === 'next_date' ? {valueStyle: boldRed, ...row} : row,
  );
  return (
    <JobCard
      item={{...item, tel: convertStrToFormat(tel, 'phone_number')}}
      rows={rows}
      picture="document"
      index={index}
      onPress={onPress}
    />
  );
});
