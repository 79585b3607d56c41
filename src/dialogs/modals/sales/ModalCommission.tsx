/*
 * Presents two commission amounts on a decorated card and plays fireworks over it for a limited
 * time. The amounts come from the dialog's `values`, and the identity of that array also tells one
 * opening from the next. An effect starts a timer for each new array; when it fires, the array is
 * stored in `ended` and the animation is removed.
 */
import {type Ref, useEffect, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize, width} from '@/core/scaling';
import {animation} from '@/core/theme/animations';
import {fontStyle, fontType} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {FitText} from '@/platform/FitText';
import {imageFill} from '@/platform/imageFill';
import {Text} from '@/platform/Text';

/**
 * How long the fireworks stay mounted, in milliseconds, counted from the effect that follows an
 * opening.
 */
const FIREWORKS_MS = 2500;

/** `total` is the user's total commission, and `increase` how much it has risen. Both are formatted. */
export type ModalCommissionHandle = ModalHandle<[total: string, increase: string]>;

/** Dialog that congratulates the user on a large rise in their commission. */
export function ModalCommission({ref}: {ref?: Ref<ModalCommissionHandle>}) {
  const dialog = useDialog('ModalCommission', ref);
  const {values} = dialog;
  // Shows the two amounts only if both are known.
  const hasBothAmounts = Boolean(values[0] && values[1]);
  // One missing or empty amount hides both: `openModal('1,200', '')` leaves the two lines blank
  // and shows no fireworks. The string '0' counts as known.
  const [total, increase] = hasBothAmounts ? values : [];
  // The `values` whose fireworks are over. Opening the dialog sets new `values`, which restarts the fireworks.
  const [ended, setEnded] = useState(values);
  // Starts with the current `values`, so `ended` and `values` are equal on mount and nothing plays
  // before an opening.
  useEffect(() => {
    // Stores the array that this effect was started for. The comparison is by reference, so a
    // second opening with equal amounts still plays the fireworks.
    const end = setTimeout(() => setEnded(values), FIREWORKS_MS);
    // Cancels the timer when new `values` arrive or the dialog unmounts. If the dialog is opened
    // at 0 ms and again at 1000 ms, the fireworks end at 3500 ms and aren't cut off at 2500 ms.
    return () => clearTimeout(end);
  }, [values]);

  // The animation is the last child, so it is drawn over both the card and the close button.
  return (
    <DialogFrame dialog={dialog}>
      <View style={look.card}>
        <Image source={image.bg_modalCom} resizeMode="stretch" style={imageFill} />
        <Text style={look.head}>ยินดีด้วย</Text>
        <Text style={look.text}>ตั้งแต่วันที่ 1 ส.ค. 66 ที่ผ่านมา</Text>
        <Text style={look.text}>คุณได้รับผลตอบแทนเพิ่มขึ้น</Text>
        <FitText style={look.increase}>{increase}</FitText>
        <View style={look.rule} />
        <Text style={look.text}>ผลตอบแทนสะสมรวม</Text>
        <FitText style={look.total}>{total}</FitText>
        <Text style={look.text}>บาท</Text>
      </View>
      <Touchable onPress={dialog.close} aria-label="ปิด" style={look.close}>
        <Text style={styles.close}>x ปิด</Text>
      </Touchable>
      {hasBothAmounts && ended !== values && <AnimationPlayer source={animation.fireworks} style={look.fireworks} />}
    </DialogFrame>
  );
}

/**
 * `overflow: 'hidden'` clips the background image to the rounded corners of the card. The
 * fireworks cover the whole area, so they need `pointerEvents: 'none'` to let presses reach the
 * close button below them.
 */
const look = StyleSheet.create({
  card: {
    width: width * 0.95,
    alignItems: 'center',
    paddingVertical: normalize(36),
    paddingHorizontal: normalize(16),
    borderRadius: BORDER_RADIUS * 3,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  head: {fontFamily: fontType.black, fontSize: normalize(50), color: '#fff'},
  text: {...fontStyle.Medium20, color: '#fff', textAlign: 'center'},
  increase: {fontFamily: fontType.bold, fontSize: normalize(42), color: '#fff'},
  rule: {width: '70%', height: 1, marginVertical: normalize(12), backgroundColor: '#fff'},
  total: {fontFamily: fontType.black, fontSize: normalize(56), color: '#fff'},
  close: {marginTop: normalize(12), paddingHorizontal: normalize(24)},
  fireworks: {position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, pointerEvents: 'none'},
});
