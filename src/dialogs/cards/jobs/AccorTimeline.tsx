import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {RenderTimelineFollow, type TimelineProps} from './RenderTimelineFollow';

/** How far a job has come on its way to the policy. */
export const AccorTimeline = ({value, ...timeline}: TimelineProps & Pick<AccorCardProps, 'value'>) => (
  <AccorCard icon="document" title="ข้อมูลสถานะ" value={value} index={1}>
    <RenderTimelineFollow {...timeline} />
  </AccorCard>
);
