import {useRef, useState} from 'react';
import {Animated, Platform, StyleSheet} from 'react-native';
import {useBusy} from '@/components/screen/useBusy';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {saveToCameraRoll} from '@/core/device/gallery';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {shareFile} from '@/platform/shareFile';
import {Text} from '@/platform/Text';

const timingTo = (toValue: number, duration: number) => ({toValue, duration, useNativeDriver: Platform.OS !== 'web'});

/**
 * Saves or sends on what a dialog shows. `capture` gives the address of a JPEG picture of it; `notice` has its place in
 * the dialog and tells for a while that a picture was saved. What fails is told by the alert. One press counts at a time.
 */
export function useCapture(capture: () => Promise<string | undefined>, savedText: string) {
  const [isNoticeShown, setTold] = useState(false);
  const opacity = useRef(new Animated.Value(0)).current;
  const noticeAnimation = useRef<Animated.CompositeAnimation>(undefined);

  const {isBusy, run: withPicture} = useBusy(async (use: (picture: string) => Promise<void>, failed: string) => {
    // The notice of an earlier picture would pass for the answer to this press.
    noticeAnimation.current?.stop();
    setTold(false);
    try {
      const picture = await capture();
      if (!picture) throw new Error('There is nothing to take a picture of.');
      await use(picture);
    } catch (failure) {
      if (__DEV__) console.warn(failure);
      openFlashMessage({type: 'warn', header: `${failed}ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง`});
    }
  });
  const showNotice = () => {
    setTold(true);
    opacity.setValue(0);
    noticeAnimation.current = Animated.sequence([
      Animated.timing(opacity, timingTo(1, 1000)),
      Animated.delay(2000),
      Animated.timing(opacity, timingTo(0, 600)),
    ]);
    noticeAnimation.current.start(({finished}) => finished && setTold(false));
  };

  return {
    isBusy,
    save: () =>
      withPicture(async (picture) => {
        if ((await saveToCameraRoll(picture)) === null) throw new Error('The gallery took no picture.');
        showNotice();
      }, 'บันทึกรูปภาพ'),
    share: (message: string) => withPicture((path) => shareFile({path, type: 'image/jpeg', message}), 'แชร์รูปภาพ'),
    notice: isNoticeShown && (
      <Animated.View style={[styles.notice, {opacity}]}>
        <Text role="status" style={styles.text}>
          {savedText}
        </Text>
      </Animated.View>
    ),
  };
}

const styles = StyleSheet.create({
  notice: {padding: normalize(8), borderRadius: BORDER_RADIUS, backgroundColor: '#fff'},
  text: {fontSize: size.s18, color: color.green, textAlign: 'center'},
});
