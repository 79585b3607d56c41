import {StyleSheet} from 'react-native';
import Animated, {useReducedMotion} from 'react-native-reanimated';
import Svg, {Circle} from 'react-native-svg';

type Place = readonly [x: number, y: number];

interface LampsProps {
  /** Where they stand in the drawing. */
  places: readonly Place[];
  viewBox: string;
  radius?: number;
  /** They blink faster while a game runs. */
  isRunning: boolean;
}

const [on, off] = [{opacity: 1}, {opacity: 0}];
const blinking = {animationIterationCount: 'infinite', animationDirection: 'alternate'} as const;

/** The lamps around a game. Every other one goes on while its neighbours go off. */
export function Lamps({places, viewBox, radius = 4, isRunning}: LampsProps) {
  const isStill = useReducedMotion();
  const drawn = (part: readonly Place[], glow: number, fill: string) =>
    part.map(([x, y]) => <Circle key={`${x} ${y}`} cx={x} cy={y} r={radius + glow} fill={fill} />);
  return (
    <>
      <Svg viewBox={viewBox} style={styles.lamps} aria-hidden>
        {drawn(places, 0, '#E0841C')}
      </Svg>
      {[on, off].map((from, turn) => {
        const part = places.filter((_, index) => index % 2 === turn);
        const blink = {...blinking, animationName: {from, to: from === on ? off : on}};
        return (
          <Animated.View
            key={from.opacity}
            style={[styles.lamps, isStill ? from : {...blink, animationDuration: isRunning ? 180 : 900}]}
          >
            <Svg viewBox={viewBox} style={StyleSheet.absoluteFill} aria-hidden>
              {drawn(part, 3, 'rgba(255, 243, 176, 0.35)')}
              {drawn(part, 0, '#FFFBE0')}
            </Svg>
          </Animated.View>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({lamps: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
