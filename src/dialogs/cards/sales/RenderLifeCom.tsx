import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {TextStatusCom} from '@/components/display/TextStatus';
import {Row} from '@/components/layout';
import {rowText} from '@/core/lib/text/displayText';
import type {LifeCommissionCycle} from '@/core/records/commission';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

interface RenderLifeComProps {
  item: LifeCommissionCycle;
  /** Number of the payment that the user came for. */
  index?: number | string | null;
}

const PAID = ['success', 'successcon'];

/** One payment of a life policy's commission. The one that the user came for is green once it is paid. */
export function RenderLifeCom({item, index}: RenderLifeComProps) {
  const {count, week, date_pay, show_com_total, comcheck = ''} = item;
  const isMarked = String(count) === String(index) && PAID.includes(comcheck);
  const value = [styles.value, isMarked && styles.marked];
  const cell = (caption: string, shown: ReactNode, flex: number) => (
    <View style={{flex}}>
      <Text style={styles.caption}>{caption}</Text>
      {shown}
    </View>
  );
  return (
    <Row style={styles.row}>
      {cell(`รอบที่ ${count}`, <FitText style={value}>สัปดาห์ที่ {week || '-'}</FitText>, 28)}
      {cell('วันที่จ่าย', <FitText style={value}>{rowText({label: '', value: date_pay, format: 'date'})}</FitText>, 27)}
      {cell(
        'ยอดจ่าย',
        <FitText style={value}>{rowText({label: '', value: show_com_total, format: 'money'})}</FitText>,
        23,
      )}
      {cell('สถานะ', <TextStatusCom status={comcheck} style={styles.value} />, 20)}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {gap: normalize(6), minHeight: normalize(58), borderTopWidth: 1, borderTopColor: color.bg},
  caption: {...fontStyle.Medium14, color: color.gray},
  value: {...fontStyle.Bold16, color: color.black},
  marked: {color: color.green},
});
