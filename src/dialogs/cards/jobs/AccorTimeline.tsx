import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {RenderTimelineFollow, type TimelineProps} from './RenderTimelineFollow';

/** Card with the timeline of a job. */
export const AccorTimeline = ({value, ...timeline}: TimelineProps & Pick<AccorCardProps, 'value'>) => (
  <AccorCard icon="document" title="ข้อมูลสถานะ" value={value} index={1}>
    <RenderTimelineFollow {...timeline} />
  </AccorCard>
);
