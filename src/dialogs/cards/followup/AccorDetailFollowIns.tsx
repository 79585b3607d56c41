/*
 * Lists the reminders for one job below the rows that identify it, or a placeholder if there are
 * none. The rows share a single reply sheet: pressing the button in a row passes that row's entry
 * to the sheet through a ref.
 */
import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import type {ChaseEntry, PolicyChaseRow} from '@/core/records/followup';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {Text} from '@/platform/Text';
import {PolicyRows} from './AccorDetailFollow';
import {DetailFollowIns, type DetailFollowInsHandle} from './DetailFollowIns';
import {RenderDetailFollowIns} from './RenderDetailFollowIns';

interface AccorDetailFollowInsProps extends Pick<AccorCardProps, 'value'> {
  /**
   * May be empty, but not missing, since the card reads its `length`. `num_click` is the React key
   * of a row, so it has to be unique within the list.
   */
  item: readonly ChaseEntry[];
  /** The job for which the insurer has to send the policy. */
  head: Partial<PolicyChaseRow>;
}

/** Card with the reminders that ask the insurer to send a policy, and with the replies. */
export function AccorDetailFollowIns({item, head, value}: AccorDetailFollowInsProps) {
  // Opening the sheet through the ref leaves the list as it is: this card keeps no state about the
  // chosen entry.
  const reply = useRef<DetailFollowInsHandle>(null);
  return (
    <AccorCard icon="ins" title="รายละเอียดกรมธรรม์" value={value}>
      <PolicyRows item={head} />
      <Text style={styles.hint}>หมายเหตุ: กด "ดู" เพื่อดูข้อความตอบกลับ</Text>
      {item.map((entry) => (
        <RenderDetailFollowIns key={entry.num_click} item={entry} onPress={() => reply.current?.open(entry)} />
      ))}
      {item.length === 0 && <EmptyComponent label="ยังไม่เคยตามกรมธรรม์" />}
      <DetailFollowIns ref={reply} />
    </AccorCard>
  );
}

const styles = StyleSheet.create({
  hint: {
    ...fontStyle.Regular14,
    marginTop: normalize(10),
    marginBottom: normalize(4),
    color: color.gray,
    textAlign: 'right',
  },
});
