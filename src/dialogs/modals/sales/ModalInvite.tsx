/*
 * Draws a contact card for the recruiter passed to `openModal`, with name, code, rank and phone
 * number on a gradient. The dialog has no state of its own: it reads the recruiter from `values`
 * on each render and handles a missing one in place. In that case the name and code stay blank,
 * and the rank band says that there is no recruiter.
 */
import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Portrait} from '@/components/display/Portrait';
import {Row} from '@/components/layout';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {Recruiter} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Glyph} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';

export type ModalInviteHandle = ModalHandle<[recruiter: Recruiter]>;

/**
 * Shows a dash for a missing rank type and leaves out the brackets for a missing number. With 'A'
 * and 3 the result is 'ระดับ A (3)', and with neither it is 'ระดับ -'. The loose comparison with
 * `null` covers `undefined` too, but keeps a rank of 0.
 */
const rankText = ({rank_type, n_rank}: Recruiter) => `ระดับ ${rank_type ?? '-'}${n_rank == null ? '' : ` (${n_rank})`}`;

/** Dialog that shows who recruited the user, if anyone. */
export function ModalInvite({ref}: {ref?: Ref<ModalInviteHandle>}) {
  const dialog = useDialog('ModalInvite', ref);
  // `undefined` before the first opening, and also if the dialog is opened without a recruiter,
  // hence the optional chaining below.
  const [recruiter] = dialog.values;
  // `rankText` destructures its argument, so it may only be called when there is a recruiter. The
  // phone row is left out as a whole without a number, so that its icon doesn't stand alone.
  return (
    <DialogFrame dialog={dialog}>
      <Gradient colors={color.card_invite} to="top right" style={[styles.content_getReward2, look.card]}>
        <Portrait side={normalize(110)} style={look.photo} />
        <Text style={look.name}>{recruiter?.name}</Text>
        <Text style={look.text}>{recruiter?.cuscode}</Text>
        <View style={look.band}>
          <Text style={look.rank}>{recruiter ? rankText(recruiter) : 'ไม่มีผู้แนะนำ'}</Text>
        </View>
        {recruiter?.tel && (
          <Row style={look.phone}>
            <Glyph set="FontAwesome" name="phone" size={normalize(20)} color="#fff" />
            <Text style={look.text}>{convertStrToFormat(recruiter.tel, 'phone_number')}</Text>
          </Row>
        )}
        <ImageComponent source={image.logo_kuv_full} style={look.logo} />
      </Gradient>
    </DialogFrame>
  );
}

/**
 * The card centres its children, so the band needs `alignSelf: 'stretch'` to run across the full
 * width. The logo is positioned absolutely in the bottom left corner and takes no part in the
 * layout, so the phone row doesn't move it.
 */
const look = StyleSheet.create({
  card: {alignItems: 'center', paddingTop: normalize(36), overflow: 'hidden'},
  photo: {borderWidth: normalize(4), borderColor: '#fff'},
  name: {
    ...fontStyle.Bold24,
    marginTop: normalize(10),
    paddingHorizontal: normalize(16),
    color: '#fff',
    textAlign: 'center',
  },
  text: {...fontStyle.Medium18, color: '#fff'},
  band: {
    alignSelf: 'stretch',
    marginVertical: normalize(12),
    paddingVertical: normalize(8),
    backgroundColor: '#FF7D7D',
  },
  rank: {...fontStyle.Bold20, color: '#fff', textAlign: 'center'},
  phone: {gap: normalize(8)},
  logo: {
    position: 'absolute',
    left: normalize(20),
    bottom: normalize(16),
    width: normalize(100),
    height: normalize(40),
    opacity: 0.7,
  },
});
