import {type Ref, useImperativeHandle} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {Row} from '@/components/layout';
import {toList} from '@/core/forms/given';
import {phoneText} from '@/core/lib/text/formats';
import type {StaffContacts} from '@/core/records/home';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';
import {LineContact, PhoneContact} from './contact/contacts';
import {SalesContactButtons} from './contact/SalesContactButtons';
import {useSalesContact} from './contact/useSalesContact';

export type ModalListContactHandle = ModalHandle<[contact: StaffContacts]>;

const Heading = ({name, text}: {name: 'car' | 'group'; text: string}) => (
  <Row style={look.heading} justifyContent="flex-start">
    <Image source={icon[name]} style={look.picture} resizeMode="contain" />
    <Text style={[fontStyle.Bold18, {flexShrink: 1}]}>{text}</Text>
  </Row>
);

/** Dialog with the staff's phone numbers and LINE accounts. */
export function ModalListContact({ref}: {ref?: Ref<ModalListContactHandle>}) {
  const dialog = useDialog<[StaffContacts]>('ModalListContact');
  const {contact, loadContact} = useSalesContact();
  useImperativeHandle(ref, () => ({
    openModal(staff) {
      dialog.open(staff);
      void loadContact();
    },
  }));
  const close = () => {
    dialog.close();
    sessionStore.set({guidModal: false});
  };

  const [{non_tel, non_line} = {}] = dialog.values;
  const phones = toList(non_tel);
  const lines = toList(non_line);
  return (
    <DialogFrame dialog={dialog} onClose={close}>
      <DialogCard contentStyle={look.content} foot={<LinkButton title="ปิด" onPress={close} />}>
        <Text style={[styles.text_success, look.title]}>ติดต่อเจ้าหน้าที่</Text>
        <Heading name="car" text="ประกันรถ" />
        <SalesContactButtons contact={contact} />
        <SeparatorComponent width="100%" lineStyle={look.line} />
        <Heading name="group" text="ประกันชีวิต และ non-motor" />
        {phones.map(({tel, name}) => (
          <View key={`${tel} ${name}`} style={look.row}>
            <PhoneContact tel={tel} text={`${phoneText(tel)} ${name}`} />
          </View>
        ))}
        {lines.slice(0, 1).map(({line, line_name}) => (
          <View key={line} style={look.row}>
            <LineContact text={line_name} url={line} />
          </View>
        ))}
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  content: {alignItems: 'stretch', justifyContent: 'flex-start', gap: normalize(8)},
  title: {marginTop: 0, marginBottom: normalize(4)},
  heading: {gap: normalize(8)},
  picture: {width: normalize(36), height: normalize(36)},
  row: {flexDirection: 'row', gap: normalize(8)},
  line: {marginVertical: normalize(6), backgroundColor: color.place},
});
