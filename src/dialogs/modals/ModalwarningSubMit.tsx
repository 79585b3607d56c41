import {type ReactNode, type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BaseButton} from '@/components/buttons/BaseButton';
import {Touchable} from '@/components/layout';
import {useBusy} from '@/components/screen/useBusy';
import {delay} from '@/core/clock';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, size} from '@/core/theme/fonts';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/** What the user confirms, such as a file to send or a privilege to redeem. */
interface Subject {
  name?: string;
  description?: string;
  /** "สำเร็จ" (done) if it can't be confirmed again. */
  status?: string;
}

export interface ModalwarningSubMitHandle extends ModalHandle<[record: Subject]> {
  /** Closes the dialog and calls `onCancel`. */
  closeModal(): void;
}

export interface ModalwarningSubMitProps {
  ref?: Ref<ModalwarningSubMitHandle>;
  /** Called after the user has confirmed, with the record that was passed to `openModal`. */
  onSubmit?: (record?: Subject) => void;
  onCancel?: () => void;
  /** Whether the user can also cancel with the back button or by pressing outside the card. */
  onBackdrop?: boolean;
  /** Empty string for no icon. */
  icon?: GlyphName<'Ionicons'> | '';
  iconColor?: string;
  iconSize?: number;
  /** Hides the close button, which closes the dialog without calling `onCancel`. */
  disableClose?: boolean;
  /** Which button has a coloured background. Later changes of this prop and of the button titles are ignored. */
  focus?: 'cancel' | 'submit';
  title_confirm?: string;
  title_cancel?: string;
  /** A built-in body that replaces the children. */
  renderFlow?: 'childrenRedeem' | 'sendFile';
  children?: ReactNode;
}

const bodies: Record<string, (record?: Subject) => ReactNode> = {
  childrenRedeem: (record) => (
    <>
      <Text style={[fontStyle.Bold18, look.text]}>ยืนยันใช้สิทธิ์</Text>
      <Text style={[fontStyle.Regular14, look.text, look.grey]}>{record?.description}</Text>
      <Text style={[fontStyle.Bold14, look.text]}>กรุณากดใช้สิทธิ์เมื่ออยู่ที่หน้าร้าน เพื่อป้องกันการเสียสิทธิ์เนื่องจากสิทธิ์มีเวลาจำกัด</Text>
      <Text style={[fontStyle.Light14, look.text, look.hint]}>(รหัสจะหมดอายุทันทีหลังกดใช้สิทธิ์ กรุณาใช้สิทธิ์ที่หน้าร้านเท่านั้น)</Text>
    </>
  ),
  sendFile: (record) => (
    <Text style={[fontStyle.Regular16, look.text, look.grey]}>{`ต้องการส่งไฟล์ ${record?.name ?? ''} หรือไม่`}</Text>
  ),
};

/** A confirmation dialog with a configurable icon, text and buttons. */
export function ModalwarningSubMit({
  ref,
  onSubmit,
  onCancel,
  onBackdrop = true,
  icon = 'alert-circle-outline',
  iconColor = color.gray_2,
  iconSize = 108,
  disableClose = false,
  focus = 'cancel',
  title_confirm = 'ยืนยัน',
  title_cancel = 'ยกเลิก',
  renderFlow,
  children,
}: ModalwarningSubMitProps) {
  const dialog = useDialog<[Subject]>('ModalwarningSubMit');
  const [record] = dialog.values;
  const cancel = () => {
    dialog.close();
    onCancel?.();
  };
  const submit = useBusy(async () => {
    dialog.close();
    await delay(500);
    onSubmit?.(record);
  });
  useImperativeHandle(ref, () => ({openModal: dialog.open, closeModal: cancel}));

  const [buttons] = useState({focus, title_confirm, title_cancel});
  const confirmButton = {title: buttons.title_confirm, onPress: submit.run};
  const cancelButton = {title: buttons.title_cancel, onPress: cancel};
  const cancelsFirst = buttons.focus === 'cancel';
  const [mainButton, linkButton] = cancelsFirst ? [cancelButton, confirmButton] : [confirmButton, cancelButton];
  const isDone = record?.status === 'สำเร็จ';

  return (
    <DialogFrame dialog={dialog} onClose={onBackdrop ? cancel : null}>
      <View style={[styles.containerLoad, look.card]}>
        {icon ? (
          <Glyph set="Ionicons" name={icon} size={normalize(iconSize)} color={iconColor} style={look.icon} />
        ) : (
          <View style={{height: normalize(15)}} />
        )}
        <View style={look.body}>{renderFlow ? bodies[renderFlow]?.(record) : children}</View>
        <BaseButton
          {...mainButton}
          colors={color.bg_main}
          width={normalize(120)}
          btnStyle={look.button}
          textStyle={fontStyle.Bold14}
        />
        <LinkButton
          {...linkButton}
          disabled={isDone}
          textStyle={[{fontSize: size.s16}, cancelsFirst && isDone && look.disabled]}
        />
        {!disableClose && (
          <Touchable aria-label="ปิด" onPress={dialog.close} style={look.close}>
            <Glyph set="Ionicons" name="close-outline" size={normalize(22)} color={color.gray_3} />
          </Touchable>
        )}
      </View>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  card: {width: width * 0.9},
  close: {position: 'absolute', top: 0, right: 0, padding: normalize(10)},
  icon: {marginBottom: normalize(10)},
  body: {width: '100%', paddingHorizontal: normalize(15), marginBottom: normalize(20), gap: normalize(6)},
  text: {textAlign: 'center'},
  grey: {color: color.gray_input},
  hint: {color: color.red_main},
  button: {minHeight: normalize(35), borderRadius: normalize(2)},
  disabled: {color: color.gray_2, textDecorationLine: 'none'},
});
