import {useRef} from 'react';
import {route} from '@/core/navigation/navigate';
import type {EndorseEntry} from '@/core/records/followup';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DetailFollowIns, type DetailFollowInsHandle} from './DetailFollowIns';
import {isProblem, RenderDetailEndorse} from './RenderDetailEndorse';

interface AccorEndorseProps extends Pick<AccorCardProps, 'value'> {
  /** The problems with the job, followed by the requested changes to its policy. */
  item: readonly EndorseEntry[];
}

/** Card that lists the problems with a job and the requested changes to its policy. */
export function AccorEndorse({item, value}: AccorEndorseProps) {
  const reply = useRef<DetailFollowInsHandle>(null);
  const open = (entry: EndorseEntry) =>
    isProblem(entry) ? reply.current?.open(entry) : route('PreviewEndorse', {item: entry});
  return (
    <AccorCard icon="edit" title="ข้อมูลแก้ไขงาน" value={value} index={1}>
      {item.map((entry, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no ID of their own, and the rows have no state
        <RenderDetailEndorse key={i} item={entry} onPress={() => open(entry)} />
      ))}
      <DetailFollowIns ref={reply} />
    </AccorCard>
  );
}
