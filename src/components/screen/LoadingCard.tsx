import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Text} from '@/platform/Text';

/** Blocks the screen while something runs. Nothing the user does takes it away. */
export const LoadingCard = ({visible, title}: {visible: boolean; title: string}) => (
  <ModalFrame visible={visible}>
    <View style={styles.card} accessibilityLiveRegion="polite">
      <ActivityIndicator size="large" color={color.red_main} />
      <Text style={styles.title}>{title}</Text>
    </View>
  </ModalFrame>
);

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
