import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {phoneText} from '@/core/lib/text/formats';
import type {LifeStaffContact} from '@/core/records/home';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {LineContact, PhoneContact} from './contact/contacts';

export type ModalContactStaffHandle = ModalHandle<[heading: {contact?: string}, staff: readonly LifeStaffContact[]]>;

/** Dialog with the contact details of the life insurance staff. */
export function ModalContactStaff({ref}: {ref?: Ref<ModalContactStaffHandle>}) {
  const dialog = useDialog('ModalContactStaff', ref);
  const [heading, staff = []] = dialog.values;
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard contentStyle={{gap: normalize(8)}}>
        <DialogPicture source={icon.contact} />
        <Text style={[styles.text_noti, look.title]}>{heading?.contact}</Text>
        {staff.map(({contacts: {tel, name, line, line_name}}) => (
          <View key={`${tel} ${name}`} style={look.row}>
            <PhoneContact tel={tel} text={`${phoneText(tel)} \n${name}`} />
            <LineContact text={line_name} url={line} />
          </View>
        ))}
        <Touchable aria-label="ปิด" onPress={dialog.close} style={look.close}>
          <Glyph set="AntDesign" name="close-square" size={normalize(26)} color={color.red_main} />
        </Touchable>
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  title: {marginVertical: normalize(6), textAlign: 'center'},
  row: {flexDirection: 'row', width: '100%', gap: normalize(8)},
  close: {position: 'absolute', top: 0, right: 0, paddingVertical: 0, paddingLeft: normalize(10)},
});
