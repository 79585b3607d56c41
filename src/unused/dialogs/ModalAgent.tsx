/*
 * Shows a membership card in a dialog that the parent opens through a ref. The card takes no
 * values on opening: photo, name, code and registration date are read from the session store
 * during the render, and `observer` renders the card again when an observable field it has read
 * changes. The date passes through a formatter that turns the stored string into a Thai date. The
 * background circles are drawn from one shared size.
 */
import {observer} from 'mobx-react-lite';
import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Portrait} from '@/components/display/Portrait';
import {Row} from '@/components/layout';
import {toDate} from '@/core/lib/dates/dates';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';

export type ModalAgentHandle = ModalHandle;

/**
 * Formats the date on which the user registered, with the year in the Buddhist era. Returns an empty string for an
 * invalid date.
 */
function registrationDay(registered: string) {
  // Keeps the part before the first space, so "2020-01-15 10:30:00" is parsed as "2020-01-15". A
  // string without a space is parsed whole.
  const date = toDate(registered.split(' ')[0]);
  // `getMonth()` counts from 0, so January is looked up as 0. The Buddhist era is 543 years ahead:
  // 2020 + 543 = 2563, which gives "15 มกราคม 2563".
  return date ? `${date.getDate()} ${getMonthInThailand(date.getMonth())} ${date.getFullYear() + 543}` : '';
}

/** A dialog with the user's membership card for the broker's committee. */
export const ModalAgent = observer(({ref}: {ref?: Ref<ModalAgentHandle>}) => {
  const dialog = useDialog('ModalAgent', ref);
  // These fields must be read inside the observed render. Read outside it, they would not be
  // tracked, and the card would keep old values.
  const {profile_img, fullname, cuscode, user_registered} = sessionStore;
  return (
    <DialogFrame dialog={dialog} style={look.frame}>
      <Gradient colors={color.card_invite} to="top right" style={[styles.content_agentCard, look.card]}>
        <View style={[look.circle, look.top]} />
        <View style={[look.circle, look.bottom]} />
        <Text style={look.title}>บัตรคณะกรรมการ คูฟ อินชัวรันส์ โบรคเกอร์</Text>
        <Row style={look.person}>
          <Portrait uri={profile_img} side={normalize(72)} style={look.photo} />
          <View style={look.names}>
            <Text style={look.name}>{fullname}</Text>
            <Text style={look.text}>{cuscode}</Text>
          </View>
          <ImageComponent source={image.logo_kuv_ca} style={look.emblem} />
        </Row>
        <Row justifyContent="space-between">
          <ImageComponent source={image.logo_kuv_full} style={look.logo} />
          <Text style={look.since}>วันที่เป็นสมาชิก ตั้งแต่ {registrationDay(user_registered ?? '')}</Text>
        </Row>
      </Gradient>
    </DialogFrame>
  );
});

/**
 * Diameter of both circles, from which their radius and offsets follow. If it scales to 220, the
 * radius is 110, and the top circle moves 110 up and 55 to the right, so its upper half lies above
 * the card's edge.
 */
const CIRCLE = normalize(220);

const look = StyleSheet.create({
  frame: {paddingHorizontal: normalize(10)},
  card: {padding: normalize(16), gap: normalize(16)},
  circle: {
    position: 'absolute',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: '#fff',
    opacity: 0.12,
  },
  top: {top: -CIRCLE / 2, right: -CIRCLE / 4},
  bottom: {bottom: -CIRCLE / 2, left: -CIRCLE / 4},
  title: {...fontStyle.Bold18, color: '#fff', textAlign: 'center'},
  person: {gap: normalize(12)},
  photo: {borderWidth: normalize(3), borderColor: '#fff'},
  names: {flex: 1},
  name: {...fontStyle.Bold20, color: '#fff'},
  text: {...fontStyle.Medium16, color: '#fff'},
  emblem: {width: normalize(56), height: normalize(56), opacity: 0.7},
  logo: {width: normalize(80), height: normalize(32), opacity: 0.7},
  since: {...fontStyle.Medium12, color: '#fff'},
});
