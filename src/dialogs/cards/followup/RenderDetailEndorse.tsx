/*
 * Draws one line of the card about changes to a job: a picture, the type, the quotation number,
 * the time with the status, and a link. `isProblem` picks the picture here, and `AccorEndorse`
 * uses the same check to decide what the link opens, so the two always agree.
 */
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row, Touchable} from '@/components/layout';
import {thaiTime} from '@/core/lib/dates/thaiTime';
import type {EndorseEntry} from '@/core/records/followup';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {cardStyles} from '@/dialogs/cards/frame/cardStyles';
import {Text} from '@/platform/Text';

interface RenderDetailEndorseProps {
  item: EndorseEntry;
  /**
   * The row doesn't know where the link leads. It calls this without the press event.
   */
  onPress?: () => void;
}

/** Whether the entry is a problem with the job, and not a change that the seller requested. */
export const isProblem = ({type}: EndorseEntry) => type === 'งานติดปัญหา';

/** A problem with a job or a requested change to its policy, with its status. */
export function RenderDetailEndorse({item, onPress}: RenderDetailEndorseProps) {
  // Only "wait-endorse" counts as in progress, in red. Any other status, even a missing one, is
  // shown as completed, in green.
  const [state, stateColor] =
    item.status === 'wait-endorse' ? ['กำลังดำเนินการ', color.red_main] : ['ดำเนินการเรียบร้อยแล้ว', color.green];
  return (
    <Row style={styles.row}>
      <ImageComponent source={isProblem(item) ? icon.problem : icon.file} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.type}>{item.type}</Text>
        <Text style={styles.detail}>เลขที่ใบเสนอราคา {item.quo_num}</Text>
        <Text style={styles.detail}>
          {thaiTime(item.datetime)} (<Text style={{color: stateColor}}>{state}</Text>)
        </Text>
      </View>
      <Touchable role="link" onPress={() => onPress?.()}>
        <Text style={cardStyles.text_info}>กดเพื่อดูข้อมูล</Text>
      </Touchable>
    </Row>
  );
}

/**
 * `flex: 1` gives the texts the space left between the picture and the link, so the links line up
 * at the right edge.
 */
const styles = StyleSheet.create({
  row: {gap: normalize(8), paddingVertical: normalize(6)},
  picture: {width: normalize(30), height: normalize(30)},
  texts: {flex: 1},
  type: {...fontStyle.Bold18, color: color.black},
  detail: {...fontStyle.Regular14, color: color.gray},
});
