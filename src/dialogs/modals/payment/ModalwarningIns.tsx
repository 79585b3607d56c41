/*
 * Shows three counts of instalments, grouped by how close or how far past their due date they are,
 * and offers a way to the list of them. The counts arrive through `openModal` and are read from
 * the dialog's `values`. Both buttons go through `close`, which also informs the parent; the
 * second one then navigates.
 */
import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {Row} from '@/components/layout';
import {dispatch} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

/**
 * The order of the arguments is the reverse of the order on screen. `openModal(2, 1, 3)` shows 3
 * instalments due within 1-5 days, 1 that is 1-7 days overdue, and 2 that are overdue by more than
 * 7 days.
 */
export type ModalwarningInsHandle = ModalHandle<[max_7: number, min_7: number, over_5: number]>;

interface ModalwarningInsProps {
  ref?: Ref<ModalwarningInsHandle>;
  /**
   * Called by the two buttons right after they ask the dialog to close, without waiting for a
   * closing animation.
   */
  onModalHide?: () => void;
}

/** Dialog that reminds the user of instalments that are due soon or overdue. */
export function ModalwarningIns({ref, onModalHide}: ModalwarningInsProps) {
  const dialog = useDialog('ModalwarningIns', ref);
  // The three counts are `undefined` until the dialog is first opened. The text then leaves the
  // number blank, while a real count of 0 is still shown as 0.
  const [max_7, min_7, over_5] = dialog.values;
  // The labels double as React keys, so they must stay distinct. The red of the first line wins
  // over the gray of `look.line` because `style` comes last in the array.
  const lines = [
    {label: 'ใกล้ถึงกำหนด 1-5 วัน: จำนวน ', count: over_5, style: {color: color.red_main}},
    {label: 'เกินกำหนดชำระ 1-7 วัน: จำนวน ', count: min_7},
    {label: 'เกินกำหนดชำระเกิน 7 วัน: จำนวน ', count: max_7},
  ];
  const close = () => {
    dialog.close();
    onModalHide?.();
  };
  // Closes first, so `onModalHide` has run before the navigation starts. The filter 'ค้างชำระ'
  // selects the outstanding instalments.
  const showInstallments = () => {
    close();
    dispatch('StatusInstallment', {filter: 'ค้างชำระ'}, true);
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          <Row style={look.buttons}>
            <BunttonClear title="กลับหน้าหลัก" width="48%" onPress={close} textStyle={look.label} />
            <ButtonMain title="รายการผ่อน" width="48%" onPress={showInstallments} textStyle={look.label} />
          </Row>
        }
      >
        <DialogPicture source={icon.installment} />
        <Text style={styles.text_success}>แจ้งเตือน รายการค่างวด!</Text>
        <View style={look.lines}>
          {lines.map(({label, count, style}) => (
            <Text key={label} style={[fontStyle.Medium18, look.line, style]}>{`${label}${count ?? ''} รายการ`}</Text>
          ))}
        </View>
      </DialogCard>
    </DialogFrame>
  );
}

/**
 * Each button takes 48% of the row, and `space-between` turns the remaining 4% into the gap
 * between them.
 */
const look = StyleSheet.create({
  lines: {gap: normalize(4), marginVertical: normalize(10)},
  line: {color: color.gray_input, textAlign: 'center'},
  buttons: {width: '100%', justifyContent: 'space-between'},
  label: fontStyle.Bold20,
});
