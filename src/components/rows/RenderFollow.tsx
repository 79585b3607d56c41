import {constantFollowIns} from '@/core/lib/jobs/insuranceTypes';
import type {FollowItem} from '@/core/records/job';
import {JobCard} from './JobCard';
import {memoRow} from './memoRow';

interface RenderFollowProps {
  item: FollowItem;
  /** Whether to show the details for members instead of those for other users. */
  mem?: boolean;
  index?: number;
  onPress: () => void;
}

/** A submitted job in a list. */
export const RenderFollow = memoRow(({mem, ...props}: RenderFollowProps) => (
  <JobCard {...props} rows={constantFollowIns(props.item.type_insure, mem)} />
));
