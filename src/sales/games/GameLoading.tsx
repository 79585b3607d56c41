import {StyleSheet, View} from 'react-native';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Spinner} from '@/platform/Spinner';
import {Text} from '@/platform/Text';

interface GameLoadingProps {
  isLoading: boolean;
  /** Why the game couldn't be loaded. */
  message?: string;
  onRetry: () => void;
}

/** The loading or error state of a game, shown over the game's background. */
export const GameLoading = ({isLoading, message, onRetry}: GameLoadingProps) => (
  <View style={styles.middle}>
    {isLoading ? (
      <View style={[styles.card, styles.waiting]} accessibilityLiveRegion="polite">
        <Spinner size="large" color={color.red_main} />
        <Text style={styles.text}>กรุณารอสักครู่</Text>
      </View>
    ) : (
      <View style={[styles.card, styles.failed]}>
        <LoadFailed hint={message} onRetry={onRetry} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: normalize(90)},
  card: {borderRadius: BORDER_RADIUS, backgroundColor: '#fff'},
  waiting: {alignItems: 'center', gap: normalize(6), padding: normalize(16)},
  text: {fontFamily: fontType.bold, fontSize: size.label, color: color.red_main},
  failed: {width: '85%', paddingBottom: normalize(50)},
});
