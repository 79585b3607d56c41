import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {form_follow_insurance} from '@/constants/followup/reports';
import {route} from '@/core/navigation/navigate';
import type {PolicyChaseRow} from '@/core/records/followup';

/** A row with a job and the number of times that the insurer has been reminded to send its policy. */
export const RenderFollowInsurance = memoRow(({item}: {item: PolicyChaseRow}) => (
  <JobCard
    item={item}
    rows={form_follow_insurance}
    picture="document"
    onPress={() => route('DetailFollowInsurance', {item})}
  />
));
