import {useRef, useState} from 'react';
import {Animated, Platform, StyleSheet} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {saveToCameraRoll} from '@/core/device/gallery';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {shareFile} from '@/platform/shareFile';
import {Text} from '@/platform/Text';

const to = (toValue: number, duration: number) => ({toValue, duration, useNativeDriver: Platform.OS !== 'web'});

/**
 * Saves or sends on what a dialog shows. `capture` gives the address of a JPEG picture of it; `notice` has its place in
 * the dialog and tells for a while that a picture was saved. What fails leaves the dialog as it was.
 */
export function useCapture(capture: () => Promise<string | undefined>, savedText: string) {
  const [isTold, setTold] = useState(false);
  const opacity = useRef(new Animated.Value(0)).current;

  const withPicture = async (use: (picture: string) => Promise<void>) => {
    try {
      const picture = await capture();
      if (picture) await use(picture);
    } catch (failure) {
      if (__DEV__) console.warn(failure);
    }
  };
  const tell = () => {
    setTold(true);
    opacity.setValue(0);
    Animated.sequence([
      Animated.timing(opacity, to(1, 1000)),
      Animated.delay(2000),
      Animated.timing(opacity, to(0, 600)),
    ]).start(({finished}) => finished && setTold(false));
  };

  return {
    save: () =>
      withPicture(async (picture) => {
        if ((await saveToCameraRoll(picture)) !== null) tell();
      }),
    share: (message: string) => withPicture((path) => shareFile({path, type: 'image/jpeg', message})),
    notice: isTold && (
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
