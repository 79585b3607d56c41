import {StyleSheet} from 'react-native';
import {TextStatusCom} from '@/components/display/TextStatus';
import {rowValueOrDash} from '@/core/lib/text/displayText';
import type {LifeCommissionCycle} from '@/core/records/commission';
import {color} from '@/core/theme/color';
import {Cell, CellRow, cellTextStyle} from '@/dialogs/cards/frame/CellRow';

interface RenderLifeComProps {
  item: LifeCommissionCycle;
  /** Number of the commission payment that the user has opened, starting at 1. */
  index?: number | string | null;
}

const PAID = ['success', 'successcon'];

/** A commission payment for a life policy. It is green if the user has opened it and it has been paid. */
export function RenderLifeCom({item, index}: RenderLifeComProps) {
  const {count, week, date_pay, show_com_total, comcheck = ''} = item;
  const isMarked = String(count) === String(index) && PAID.includes(comcheck);
  const textStyle = isMarked && styles.marked;
  const formatValue = (value: unknown, format: string) => rowValueOrDash({label: '', value, format}) ?? undefined;
  return (
    <CellRow>
      <Cell share={28} caption={`รอบที่ ${count}`} text={`สัปดาห์ที่ ${week || '-'}`} textStyle={textStyle} />
      <Cell share={27} caption="วันที่จ่าย" text={formatValue(date_pay, 'date')} textStyle={textStyle} />
      <Cell share={23} caption="ยอดจ่าย" text={formatValue(show_com_total, 'money')} textStyle={textStyle} />
      <Cell share={20} caption="สถานะ">
        <TextStatusCom status={comcheck} style={cellTextStyle} />
      </Cell>
    </CellRow>
  );
}

const styles = StyleSheet.create({marked: {color: color.green}});
