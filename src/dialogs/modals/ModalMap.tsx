import {type Ref, useImperativeHandle} from 'react';
import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {CardForm, Touchable} from '@/components/layout';
import type {Place} from '@/core/records/place';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {useDialog} from '@/dialogs/frame/useDialog';
import {Glyph} from '@/platform/Glyph';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

/** A place with an icon for its category. */
export interface ShownPlace extends Place {
  icon?: ImageSourcePropType;
}

export interface ModalMapHandle {
  open: (place: ShownPlace) => void;
}

/** Dialog with a place, its phone number and a link to directions. */
export function ModalMap({ref}: {ref?: Ref<ModalMapHandle>}) {
  const dialog = useDialog<[ShownPlace]>('ModalMap');
  useImperativeHandle(ref, () => ({open: dialog.open}), [dialog.open]);
  const {
    name,
    formatted_address,
    formatted_phone_number: tel,
    url,
    icon: picture,
  }: Partial<ShownPlace> = dialog.values[0] ?? {};
  return (
    <DialogFrame dialog={dialog}>
      <CardForm cornerRadius={normalize(10)} viewStyle={look.card}>
        <Touchable aria-label="ปิด" onPress={dialog.close} style={look.close}>
          <Glyph set="Ionicons" name="close-outline" size={normalize(40)} color={color.gray_input} />
        </Touchable>
        {picture ? <Image source={picture} resizeMode="contain" style={look.picture} /> : null}
        <Text role="heading" style={look.name}>
          {name}
        </Text>
        <Text style={look.address}>{formatted_address}</Text>
        <View style={look.separator} />
        <View style={look.links}>
          <ActionLink picture={icon.call_g} text={tel || 'ไม่มีเบอร์ติดต่อ'} url={tel ? `tel:${tel}` : ''} />
          <ActionLink picture={icon.mark} text="เส้นทาง" url={url} />
        </View>
      </CardForm>
    </DialogFrame>
  );
}

const ActionLink = ({picture, text, url}: {picture: number; text: string; url?: string}) => (
  <Touchable role="link" disabled={!url} onPress={() => openLink(url)} style={look.link}>
    <Image source={picture} resizeMode="contain" style={[look.icon, !url && look.disabled]} />
    <Text style={look.label}>{text}</Text>
  </Touchable>
);

const look = StyleSheet.create({
  card: {width: width * 0.9},
  close: {alignSelf: 'flex-end', paddingVertical: 0},
  picture: {alignSelf: 'center', width: normalize(70), height: normalize(70), marginBottom: normalize(10)},
  name: {...fontStyle.Bold20, fontSize: normalize(22), color: color.primary_black, textAlign: 'center'},
  address: {...fontStyle.Regular16, color: color.gray_input, textAlign: 'center'},
  separator: {height: 1, marginVertical: normalize(14), backgroundColor: color.border_light},
  links: {flexDirection: 'row', paddingBottom: normalize(4)},
  link: {flex: 1, alignItems: 'center', gap: normalize(4)},
  icon: {width: normalize(30), height: normalize(30)},
  disabled: {opacity: 0.3},
  label: {...fontStyle.Regular16, color: color.gray_input, textAlign: 'center'},
});
