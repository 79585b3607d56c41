import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {CardSelectInstall} from '@/components/cards/CardSelectInstall';
import {StatusModal} from '@/components/display/StatusModal';
import {useDelayedChoice} from '@/components/sheets/useDelayedChoice';
import {useSheet} from '@/components/sheets/useSheet';
import {isSet} from '@/core/forms/given';
import type {InstallmentRow} from '@/core/records/installment';
import {height, normalize} from '@/core/scaling';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {SheetFrame} from '@/kit/base/SheetFrame';

export type RBSelectNotiInstallmentHandle = SheetHandle<[row: InstallmentRow]>;

interface RBSelectNotiInstallmentProps {
  ref?: Ref<RBSelectNotiInstallmentHandle>;
  /** Whether an invoice can be created. */
  invoice: boolean;
  /**
   * Called with "แจ้งเตือน" to share a reminder, "sms" to send it as a text message, or "ใบแจ้งหนี้" to create an
   * invoice.
   */
  onChange: (action: string, row: InstallmentRow) => void;
}

/** Sheet in which the user chooses how to remind the customer of an instalment. */
export function RBSelectNotiInstallment({ref, invoice, onChange}: RBSelectNotiInstallmentProps) {
  const {visible, values, close} = useSheet(ref);
  const [row] = values;
  const choose = useDelayedChoice(close, 300, (action: string) => row && onChange(action, row));
  return (
    <SheetFrame visible={visible} onClose={close} onCovered={close} height={Math.max(height / 4, normalizeUp(180))}>
      <StatusModal />
      <View style={styles.actions}>
        <CardSelectInstall sms={isSet(row?.sms_status)} invoice={invoice} onChange={choose} />
      </View>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({actions: {marginTop: normalize(20)}});
