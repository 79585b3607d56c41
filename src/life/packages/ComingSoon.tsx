/*
 * Draws a greyed-out menu row that leads nowhere and answers a press with a short shake of its
 * label. The press handler writes an animation to a shared value, and the animated style turns
 * that value into a horizontal shift.
 */
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSequence, withTiming} from 'react-native-reanimated';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {Tag} from './Tag';

const move = (to: number) => withTiming(to, {duration: 100});

/** A menu entry that isn't available yet. A press shakes its "coming soon" label. */
export function ComingSoon({title}: {title: string}) {
  const offset = useSharedValue(0);
  const shaken = useAnimatedStyle(() => ({transform: [{translateX: offset.value}]}));
  const startShake = () => {
    // Each step takes 100 ms, so a shake lasts about 400 ms. The last step must go back to 0, or
    // the label would stay shifted after the press.
    offset.value = withSequence(move(5), move(-5), move(5), move(0));
  };
  return (
    <Touchable onPress={startShake} style={styles.entry}>
      <Animated.View style={shaken}>
        <Tag text="เร็วๆนี้" />
      </Animated.View>
      <Row style={styles.dimmed}>
        <Text style={styles.title}>{title}</Text>
        <Glyph set="Feather" name="chevron-right" size={normalize(22)} color={color.gray_input} />
      </Row>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  entry: {flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: normalize(8)},
  dimmed: {opacity: 0.4},
  title: {...fontStyle.Bold18, color: color.gray_input},
});
