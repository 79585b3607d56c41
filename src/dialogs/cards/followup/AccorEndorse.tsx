import {useRef} from 'react';
import {route} from '@/core/navigation/navigate';
import type {EndorseEntry} from '@/core/records/followup';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DetailFollowIns, type DetailFollowInsHandle} from './DetailFollowIns';
import {isProblem, RenderDetailEndorse} from './RenderDetailEndorse';

interface AccorEndorseProps extends Pick<AccorCardProps, 'value'> {
  /** The job's problems, then the changes that were asked for. */
  item: readonly EndorseEntry[];
}

/** What has to be put right on a job or its policy. */
export function AccorEndorse({item, value}: AccorEndorseProps) {
  const reply = useRef<DetailFollowInsHandle>(null);
  const open = (entry: EndorseEntry) =>
    isProblem(entry) ? reply.current?.open(entry) : route('PreviewEndorse', {item: entry});
  return (
    <AccorCard icon="edit" title="ข้อมูลแก้ไขงาน" value={value} index={1}>
      {item.map((entry, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id of their own, and their order stays
        <RenderDetailEndorse key={i} item={entry} onPress={() => open(entry)} />
      ))}
      <DetailFollowIns ref={reply} />
    </AccorCard>
  );
}
