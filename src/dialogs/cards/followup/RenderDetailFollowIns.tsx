/*
 * Draws one reminder as a row: its number, when it was sent, when it was answered, and a button
 * for the reply. Status, `remark` and `date_return` together decide the reply text, the colour and
 * whether the button works.
 */
import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {Row} from '@/components/layout';
import {thaiTime} from '@/core/lib/dates/thaiTime';
import type {ChaseEntry} from '@/core/records/followup';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface RenderDetailFollowInsProps {
  item: ChaseEntry;
  /** Called when the user opens the insurer's reply. */
  onPress?: () => void;
}

/** A reminder to the insurer to send a policy, with the date of the reply. */
export function RenderDetailFollowIns({item, onPress}: RenderDetailFollowInsProps) {
  const {num_click, date_click, date_return, remark, status} = item;
  // In these records, "active" marks a reminder that is closed, not one that is still waiting.
  const isClosed = status === 'active';
  // A closed reminder without a `remark` says that there was no reply, even if it has a date.
  // Otherwise the date is shown, or "รอการตอบกลับ" if it is empty.
  const replyText = isClosed && !remark ? 'ไม่มีการตอบกลับ' : thaiTime(date_return) || 'รอการตอบกลับ';
  const timeStyle = [styles.value, {color: isClosed ? color.black : color.red_main}];
  // The button needs all three: closed, a `remark` and a date. `remark` only unlocks it; the sheet
  // shows the separate field `remarks`.
  return (
    <Row style={styles.row}>
      <View>
        <Text style={styles.caption}>ครั้งที่</Text>
        <Text style={[styles.value, styles.count]}>{num_click}</Text>
      </View>
      <View style={styles.column}>
        <Text style={styles.caption}>วันที่ตามกรมธรรม์</Text>
        <Text style={timeStyle}>{thaiTime(date_click)}</Text>
      </View>
      <View style={styles.column}>
        <Text style={styles.caption}>วันที่ตอบกลับ</Text>
        <Text style={timeStyle}>{replyText}</Text>
      </View>
      <ButtonView
        title="ดู"
        width={normalize(44)}
        disabled={!(isClosed && remark && date_return)}
        onPress={() => onPress?.()}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {gap: normalize(8), paddingVertical: normalize(2), borderTopWidth: 1, borderColor: color.border_light},
  column: {flex: 1},
  caption: {...fontStyle.Regular14, color: color.gray},
  value: fontStyle.Medium14,
  count: {color: color.black, textAlign: 'center'},
});
