import {constantFollowIns} from '@/core/lib/jobs/insuranceTypes';
import type {FollowItem} from '@/core/records/job';
import {JobCard} from './JobCard';
import {memoRow} from './memoRow';

interface RenderFollowProps {
  /** A followed job. */
  item: FollowItem;
  /** Shows what concerns the members themselves. */
  mem?: boolean;
  index?: number;
  onPress: () => void;
}

/** A job of the follow-up list. */
export const RenderFollow = memoRow(({mem, ...props}: RenderFollowProps) => (
  <JobCard {...props} rows={constantFollowIns(props.item.type_insure, mem)} />
));
