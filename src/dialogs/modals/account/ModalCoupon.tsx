import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {settings} from '@/core/config';
import type {CouponOffer} from '@/core/records/home';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

export type ModalCouponHandle = ModalHandle<[coupon: CouponOffer]>;

interface ModalCouponProps {
  ref?: Ref<ModalCouponHandle>;
  /** The user's full name. */
  name?: string;
  onModalHide?: () => void;
}

/** Dialog that offers a coupon to new users. */
export function ModalCoupon({ref, name = '', onModalHide}: ModalCouponProps) {
  const dialog = useDialog('ModalCoupon', ref);
  const [{detail_coupon = '', cal = ''} = {}] = dialog.values;
  const receive = () => {
    dialog.close();
    onModalHide?.();
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        style={look.card}
        contentStyle={look.content}
        foot={<DialogButton title="รับคูปอง" onPress={receive} touchStyle={look.button} />}
      >
        <ImageComponent
          source={{uri: `${settings.fileStore}/asset/coupon${cal}.png`}}
          // Fills the whole width, as `contain` leaves a white gap next to the image at some widths.
          resizeMode="cover"
          style={look.picture}
        />
        <View style={look.texts}>
          <Text style={styles.text_success}>ยินดีต้อนรับสมาชิกใหม่</Text>
          <Text style={styles.text}>{`คุณ${name}`}</Text>
          <Text style={styles.text_success_2}>{`คุณได้รับ${detail_coupon}`}</Text>
          <Text style={[styles.note, {color: color.gray}]}>คูปองจะหมดอายุ ภายใน 30 หลังจากกด "รับคูปอง"</Text>
        </View>
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  card: {paddingTop: 0, paddingHorizontal: 0, overflow: 'hidden'},
  content: {paddingVertical: 0},
  picture: {width: '100%', height: normalize(200)},
  texts: {width: '100%', alignItems: 'center', padding: normalize(16), paddingBottom: 0},
  button: {paddingHorizontal: normalize(16)},
});
