/*
 * Shows one instalment as a table row with its due date, amount, invoice button and slip button.
 * What the row offers is decided by `getAvailableInstalmentActions` from the instalment, the lock
 * passed in by the parent and the current time. The component holds no state and only turns those
 * flags and the status into buttons, labels and colours.
 */
import {StyleSheet, View} from 'react-native';
import {ButtonSlip} from '@/components/buttons/ButtonSlip';
import {Touchable} from '@/components/layout';
import {convertStrToFormat, moneyText} from '@/core/lib/text/formats';
import type {InstallmentRow} from '@/core/records/installment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Cell, CellRow} from '@/dialogs/cards/frame/CellRow';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {getAvailableInstalmentActions, PAID_BY_QR} from './instalmentRules';

interface RenderInstallmentProps {
  /** The instalment. Its `status_filter` is set if the contract is cancelled. */
  item: InstallmentRow;
  /** Whether the instalment is locked, see `isLocked`. */
  disabled: boolean;
  /**
   * Receives no arguments, so the parent has to bind the instalment itself, unlike `genBill`,
   * which is given the row.
   */
  onPress: () => void;
  genBill: (row: InstallmentRow) => void;
}

/** Labels of the button for the payment slip, by instalment status. */
const labels: Readonly<Record<string, string | undefined>> = {
  wait: 'แนบสลิป',
  [PAID_BY_QR]: 'บันทึกชำระ',
  success: 'ดูสลิป',
};

/** An instalment of a contract, with buttons for its invoice and its payment slip. */
export function RenderInstallment({item, disabled, onPress, genBill}: RenderInstallmentProps) {
  const {index, date, amount, status} = item;
  // No time is passed, so the flags are worked out for the moment of rendering. An unlocked
  // instalment that is 8 days late has both buttons at 13:00; a render at 13:01 shows the notice
  // to contact the accounts department instead.
  const {isOverdue, hasInvoice, hasSlip, isClosed} = getAvailableInstalmentActions(item, disabled);
  const isWaiting = status === 'wait';
  // Any status without a label counts as waiting to be checked, for example "verify".
  const label = labels[status] ?? 'รอตรวจสอบ';
  // The views for the invoice and the slip are rendered even when empty, so that the columns keep
  // their widths from row to row. `hasSlip` and `isClosed` exclude each other, so the last column
  // holds a button, the notice or nothing.
  return (
    <CellRow>
      <Cell
        share={27}
        caption={`งวดที่ ${index}`}
        text={convertStrToFormat(date, 'date')}
        textStyle={isOverdue && styles.late}
      />
      <Cell share={23} caption="ยอดชำระ" text={moneyText(amount)} textStyle={isWaiting ? styles.late : styles.paid} />
      <View style={styles.invoice}>
        {hasInvoice && (
          <Touchable onPress={() => genBill(item)} style={styles.bill} aria-label={`ใบแจ้งหนี้ งวดที่ ${index}`}>
            <Glyph set="Ionicons" name="download-outline" size={normalize(20)} color={color.red_solf} />
            <Text style={styles.billText}>ใบแจ้งหนี้</Text>
          </Touchable>
        )}
      </View>
      <View style={styles.slip}>
        {hasSlip && (
          <ButtonSlip
            title={label}
            aria-label={`${label} งวดที่ ${index}`}
            active={!isWaiting}
            status={status}
            onPress={onPress}
          />
        )}
        {isClosed && <Text style={styles.closed}>เลยกำหนดชำระ ติดต่อบัญชี</Text>}
      </View>
    </CellRow>
  );
}

/**
 * `late` serves two rules: the date turns red only once the instalment is overdue, but the amount
 * is red for as long as the status is "wait".
 */
const styles = StyleSheet.create({
  invoice: {flex: 20},
  slip: {flex: 28},
  late: {color: color.red_main},
  paid: {color: color.gray},
  bill: {alignItems: 'center'},
  billText: {...fontStyle.Medium12, color: color.red_solf},
  closed: {...fontStyle.Medium12, color: color.red_solf, textAlign: 'center'},
});
