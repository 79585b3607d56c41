import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {form_follow_endorse} from '@/constants/followup/reports';
import {route} from '@/core/navigation/navigate';
import type {EndorseReportRow} from '@/core/records/followup';

/** A row with a job and the progress of its endorsement. */
export const RenderFollowEndorse = memoRow(({item}: {item: EndorseReportRow}) => (
  <JobCard item={item} rows={form_follow_endorse} picture="document" onPress={() => route('PreviewEndorse', {item})} />
));
