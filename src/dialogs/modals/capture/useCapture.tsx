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
 * Returns functions that save or share an image of a dialog's content. `capture` resolves to the path or URL of the
 * JPEG image. The dialog has to render `notice`, which confirms that the image was saved.
 */
export function useCapture(capture: () => Promise<string | undefined>, savedText: string) {
  const [isNoticeShown, setNoticeShown] = useState(false);
  const opacity = useRef(new Animated.Value(0)).current;
  const noticeAnimation = useRef<Animated.CompositeAnimation>(undefined);

  const {isBusy, run: withPicture} = useBusy(
    async (processImage: (picture: string) => Promise<void>, actionName: string) => {
      // Hides the notice about an earlier image, so that users don't think that this one has been saved.
      noticeAnimation.current?.stop();
      setNoticeShown(false);
      try {
        const picture = await capture();
        if (!picture) throw new Error('No image was captured.');
        await processImage(picture);
      } catch (failure) {
        if (__DEV__) console.warn(failure);
        openFlashMessage({type: 'warn', header: `${actionName}ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง`});
      }
    },
  );
  const showNotice = () => {
    setNoticeShown(true);
    opacity.setValue(0);
    noticeAnimation.current = Animated.sequence([
      Animated.timing(opacity, timingTo(1, 1000)),
      Animated.delay(2000),
      Animated.timing(opacity, timingTo(0, 600)),
    ]);
    noticeAnimation.current.start(({finished}) => finished && setNoticeShown(false));
  };

  return {
    isBusy,
    save: () =>
      withPicture(async (picture) => {
        if ((await saveToCameraRoll(picture)) === null) throw new Error('The image could not be saved to the gallery.');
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
