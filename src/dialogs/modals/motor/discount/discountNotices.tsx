/*
 * Provides two dialogs that share a close button and styles: one shows a discount amount, the
 * other frames content supplied by its parent. Both build their own ref handle around `useDialog`,
 * since opening them also updates local state. The discount travels through the dialog's `values`,
 * whereas `ModalDiscount` stores its data in state, where the parent can read it back with
 * `getData`.
 */
import {type ReactNode, type Ref, useImperativeHandle, useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import type {OpenRecord} from '@/core/types/records';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/**
 * The button contains just an icon, so the label is what screen readers announce and what tests
 * can find it by.
 */
const CloseMark = ({onPress}: {onPress: () => void}) => (
  <Touchable aria-label="ปิด" onPress={onPress} style={styles.close}>
    <Glyph set="Ionicons" name="close-outline" size={normalize(28)} color={color.gray_2} />
  </Touchable>
);

/**
 * `discount` is an amount in baht. The line with `company_name` is left out while no name is
 * known.
 */
interface Discount {
  discount: number;
  company_name?: string;
}

export type ShowDiscountModalHandle = ModalHandle<[discount: Discount]>;

/** Dialog that shows the discount after the user has answered the questions in `ModalQuestions`. */
export function ShowDiscountModal({ref}: {ref?: Ref<ShowDiscountModalHandle>}) {
  const dialog = useDialog<[discount: Discount]>('ShowDiscountModal');
  const [company, setCompany] = useState('');
  // Before the first opening `values` is empty, and destructuring `discount` from `undefined`
  // would throw. The default object prevents that.
  const [{discount} = {discount: 0}] = dialog.values;
  useImperativeHandle(ref, () => ({
    openModal(newDiscount) {
      if (newDiscount?.company_name) setCompany(newDiscount.company_name);
      dialog.open(newDiscount);
    },
  }));

  // If the formatter returns an empty string, the amount is shown as '0', so the unit 'บาท' never
  // stands without a number.
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard contentStyle={styles.content}>
        <CloseMark onPress={dialog.close} />
        <Image source={image.discountModal} style={styles.picture} resizeMode="contain" alt="" />
        <Text style={styles.won}>ได้รับส่วนลด</Text>
        {company ? <Text style={styles.text}>{company}</Text> : null}
        <Text style={styles.text}>จากการตอบคำถาม</Text>
        <Text style={styles.amount}>{convertStrToFormat(discount, 'money') || '0'}</Text>
        <Text style={styles.won}>บาท</Text>
      </DialogCard>
    </DialogFrame>
  );
}

export interface ModalDiscountHandle extends ModalHandle<[data: OpenRecord]> {
  closeModal(): void;
  /** Returns the data with which the dialog was opened, or an empty object while it is closed. */
  getData(): OpenRecord;
}

/** Dialog with a warning icon above the `children`. */
export function ModalDiscount({ref, children}: {ref?: Ref<ModalDiscountHandle>; children: ReactNode}) {
  const dialog = useDialog('ModalDiscount');
  // Kept apart from the dialog's `values`, so that `close` can empty it.
  const [data, setData] = useState<OpenRecord>({});
  // The close button, the frame and `closeModal` share this function. A path that called
  // `dialog.close` directly would leave old data for `getData` to return.
  const close = () => {
    setData({});
    dialog.close();
  };
  useImperativeHandle(ref, () => ({
    // Opening without data stores an empty object, so `getData` has an object to return in that
    // case too.
    openModal(newData = {}) {
      setData(newData);
      dialog.open();
    },
    closeModal: close,
    // Reads the data of the latest render. The handle has no dependency list and is therefore
    // renewed after `setData` takes effect; data passed to `openModal` is not yet visible on the
    // very next line of the caller.
    getData: () => data,
  }));

  return (
    <DialogFrame dialog={dialog} onClose={close}>
      <DialogCard contentStyle={styles.content}>
        <CloseMark onPress={close} />
        <Glyph set="Ionicons" name="alert-circle" size={normalize(60)} color={color.red_solf} />
        {children}
      </DialogCard>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  content: {justifyContent: 'flex-start', paddingTop: 0},
  close: {alignSelf: 'flex-end', padding: normalize(4)},
  picture: {width: normalize(130), height: normalize(125), marginBottom: normalize(8)},
  won: {fontFamily: fontType.bold, fontSize: size.s26, color: color.black},
  text: {fontSize: size.s20, color: color.gray, textAlign: 'center'},
  amount: {fontFamily: fontType.bold, fontSize: normalize(48), color: color.red_main},
});
