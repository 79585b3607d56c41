/*
 * Shows a fixed notice with one button that closes the dialog. The parent opens it through the
 * ref, which `useDialog` connects to the dialog state shared by the frame and the button. The
 * wording is the same whatever value is passed on opening.
 */
import type {Ref} from 'react';
import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType} from '@/core/theme/fonts';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

export type ModalAlertHandle = ModalHandle<[value: unknown]>;

/** A dialog that explains when the cover can start if the premium is paid in ten equal instalments. */
export function ModalAlert({ref}: {ref?: Ref<ModalAlertHandle>}) {
  const dialog = useDialog('ModalAlert', ref);
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        style={{minHeight: normalize(120)}}
        contentStyle={look.content}
        foot={<DialogButton title="ตกลง" onPress={dialog.close} />}
      >
        <Glyph set="Ionicons" name="alert-circle" size={normalize(40)} color="#FF5F5F" />
        <Text style={[fontStyle.Bold20, look.text]}>กรณีเลือกผ่อนหารเท่ากัน 10 งวด</Text>
        <Text style={[fontStyle.Regular20, look.text]}>
          {'ท่านจำเป็นต้องเลือกวันคุ้มครองล่วงหน้า \n '}
          <Text style={look.days}>มากกว่า 45 วัน</Text>
          {'\n นับจากวันที่แจ้งงาน'}
        </Text>
      </DialogCard>
    </DialogFrame>
  );
}

/**
 * The `days` style sets just the font family and the colour, because a nested `Text` inherits the
 * rest, such as size and alignment, from the `Text` around it. Changing `look.text` therefore
 * affects the highlighted words as well.
 */
const look = StyleSheet.create({
  content: {gap: normalize(6), paddingTop: normalize(16)},
  text: {color: color.gray_input, textAlign: 'center'},
  days: {fontFamily: fontType.bold, color: color.red_main},
});
