import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {AnimatedView} from '@/components/display/AnimatedView';
import {Touchable} from '@/components/layout';
import {Spinner} from '@/platform/Spinner';
import {Text} from '@/platform/Text';
import type {useAnimatedPlay} from './useAnimatedPlay';

interface PlayControlProps {
  animatedPlay: ReturnType<typeof useAnimatedPlay>;
  canPlay: boolean;
  labelStyle: StyleProp<TextStyle>;
}

/** Animation of the button's label, to attract attention. */
const pulse = {
  animationName: {from: {transform: [{scale: 1}]}, to: {transform: [{scale: 1.07}]}},
  animationDuration: 700,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
};

/** The button that starts a play. Hidden if the user can't play, and replaced by a spinner while the result loads. */
export function PlayControl({
  animatedPlay: {isLoadingResult, isBusy, startPlay},
  canPlay,
  labelStyle,
}: PlayControlProps) {
  if (isLoadingResult) return <Spinner color="#fff" aria-label="กรุณารอสักครู่" />;
  if (isBusy || !canPlay) return null;
  return (
    <Touchable onPress={startPlay} style={styles.area}>
      <AnimatedView animation={pulse}>
        <Text style={labelStyle}>กดเพื่อเล่น</Text>
      </AnimatedView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingVertical: 0},
});
