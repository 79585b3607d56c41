import {JobCard} from '@/components/rows/JobCard';
import {constantTypeIns} from '@/core/lib/jobs/insuranceTypes';
import type {WaitItem} from '@/core/records/quotation';
import {sessionStore} from '@/core/session/sessionStore';

interface RenderStatusProps {
  item: WaitItem;
  onPress: () => void;
  /**
   * Called instead of `onPress` if a member selects a motor quotation, to refer the member to the separate app for
   * motor insurance.
   */
  b2cModel: () => void;
}

/** A quotation in the waiting list. */
export function RenderStatus({item, onPress, b2cModel}: RenderStatusProps) {
  const shown: WaitItem = item.prb === 'yeson' ? {...item, type_status: 'งานพรบ'} : item;
  const choose = () => ((item.type_insure ?? null) === null && sessionStore.isMember ? b2cModel() : onPress());
  return (
    <JobCard item={shown} rows={constantTypeIns(item.type_insure ?? '')} title="เลือก" onPress={choose} isSwipeable />
  );
}
