import {useLayoutEffect} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {registerLoadingCard} from '@/core/alert/loadingCards';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {useInView} from '@/kit/base/useInView';
import {TRANSITION_MS} from '@/kit/base/usePresence';
import {LARGE_SPINNER} from '@/platform/Spinner';
import {Text} from '@/platform/Text';

/**
 * Time in milliseconds until a closing card is invisible, shortly before the end of its animation. Other spinners are
 * then shown again.
 */
const HIDDEN_AFTER_MS = (TRANSITION_MS * 2) / 3;

/** A card that blocks the screen while a request is running. The user can't dismiss it. */
export const LoadingCard = ({visible, title}: {visible: boolean; title: string}) => {
  // The card is also hidden while its screen is out of view.
  const isShown = useInView(visible) && visible;
  useLayoutEffect(() => {
    if (!isShown) return;
    const unregister = registerLoadingCard();
    return () => void setTimeout(unregister, HIDDEN_AFTER_MS);
  }, [isShown]);
  return (
    <ModalFrame visible={visible}>
      <View style={styles.card} accessibilityLiveRegion="polite">
        <ActivityIndicator size={LARGE_SPINNER} color={color.red_main} />
        <Text style={styles.title}>{title}</Text>
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  card: {
    padding: normalize(16),
    minWidth: normalize(140),
    alignItems: 'center',
    backgroundColor: '#fff',
    borderRadius: BORDER_RADIUS,
  },
  title: {marginTop: normalize(6), fontFamily: fontType.bold, fontSize: size.label, color: color.red_main},
});
