/*
 * Tells the user where to get a price, in one of two forms. Opened without options, it shows the
 * contact buttons of the salesperson and leads to the default screen; opened with options, it
 * hides the contacts and uses the given texts and target. Each opening stores the options as the
 * dialog's values and starts loading the contact, which arrives later through `useSalesContact`.
 */
import {type Ref, useImperativeHandle} from 'react';
import {StyleSheet, View} from 'react-native';
import {route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {SalesContactButtons} from '@/dialogs/modals/contact/SalesContactButtons';
import {useSalesContact} from '@/dialogs/modals/contact/useSalesContact';
import {Text} from '@/platform/Text';

/** The text of the dialog, and the label and target screen of its button. */
interface CheckPriceOptions {
  /**
   * Replaces the default request to contact the staff.
   */
  title?: string;
  btn_title?: string;
  /**
   * The screen that the button opens, `CodeNew` if left out.
   */
  route_auto?: RouteName;
  /**
   * Passed on to `route` unchanged.
   */
  params?: OpenRecord;
}

export type ModalCheckPriceHandle = ModalHandle<[options: CheckPriceOptions]>;

/** Dialog that refers the user to the broker's staff for a premium, or to the screen that its `options` contain. */
export function ModalCheckPrice({ref}: {ref?: Ref<ModalCheckPriceHandle>}) {
  const dialog = useDialog<[options: CheckPriceOptions]>('ModalCheckPrice');
  const {contact, loadContact} = useSalesContact();
  const [options] = dialog.values;
  // Each option has its own default, so `{title: 'A'}` changes the title and keeps the default
  // button label and target. The contacts depend on `options` itself, so even an empty object
  // hides them.
  const {title, btn_title, route_auto = 'CodeNew', params} = options ?? {};
  const {open} = dialog;

  // `openModal` wraps `open` in order to load the contact as well. The dialog opens first and
  // doesn't wait for the contact.
  useImperativeHandle(ref, () => ({
    openModal(...values) {
      open(...values);
      void loadContact();
    },
  }));
  // Closes the dialog before navigating, so that it doesn't stay open over the new screen.
  const leave = () => {
    dialog.close();
    route(route_auto, params);
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard style={look.card} foot={<DialogButton title={btn_title ?? 'เช็คเบี้ยงานใหม่'} onPress={leave} />}>
        <DialogPicture source={icon.noti} />
        <Text style={[styles.text_noti, look.title]}>{title ?? 'กรุณาติดต่อขอใบเสนอราคากับเจ้าหน้าที่คูฟ'}</Text>
        {!options && (
          <>
            <View style={look.row}>
              <SalesContactButtons contact={contact} />
            </View>
            <Text style={look.or}>หรือสามารถกดปุ่ม "เช็คเบี้ยงานใหม่"</Text>
          </>
        )}
      </DialogCard>
    </DialogFrame>
  );
}

/**
 * Additions for this dialog. `look.title` comes after the shared `text_noti` in the style array,
 * so its values win.
 */
const look = StyleSheet.create({
  card: {minHeight: normalize(320)},
  title: {marginTop: normalize(10), color: color.red_solf, textAlign: 'center'},
  row: {width: '100%', marginVertical: normalize(10)},
  or: {fontFamily: fontType.medium, fontSize: normalize(18), color: color.gray_input, textAlign: 'center'},
});
