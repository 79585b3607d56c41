import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import Svg, {Circle} from 'react-native-svg';
import {AnimatedView} from '@/components/display/AnimatedView';

const on = {opacity: 1};
const off = {opacity: 0};

interface BlinkingProps {
  /** Whether the children are hidden at first. They stay hidden if the device is set to reduce motion. */
  startsOff?: boolean;
  /** Time between showing and hiding the children, in milliseconds. */
  intervalMs: number;
  children: ReactNode;
}

/** A blinking overlay on a game. */
export function Blinking({startsOff, intervalMs, children}: BlinkingProps) {
  const from = startsOff ? off : on;
  const blink = {
    animationName: {from, to: startsOff ? on : off},
    animationDuration: intervalMs,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  };
  return (
    <AnimatedView animation={blink} style={[styles.cover, from]}>
      {children}
    </AnimatedView>
  );
}

type Position = readonly [x: number, y: number];

interface LampsProps {
  /** Centres of the lamps, in the coordinates of `viewBox`. */
  positions: readonly Position[];
  viewBox: string;
  radius?: number;
  /** Whether a play is running. The lamps then blink faster. */
  isRunning: boolean;
}

/** The lamps around a game. Adjacent lamps blink alternately. */
export function Lamps({positions, viewBox, radius = 4, isRunning}: LampsProps) {
  const renderCircles = (centres: readonly Position[], glow: number, fill: string) =>
    centres.map(([x, y]) => <Circle key={`${x} ${y}`} cx={x} cy={y} r={radius + glow} fill={fill} />);
  return (
    <>
      <Svg viewBox={viewBox} style={styles.cover} aria-hidden>
        {renderCircles(positions, 0, '#E0841C')}
      </Svg>
      {[0, 1].map((parity) => {
        const alternateLamps = positions.filter((_, index) => index % 2 === parity);
        return (
          <Blinking key={parity} startsOff={parity === 1} intervalMs={isRunning ? 180 : 900}>
            <Svg viewBox={viewBox} style={StyleSheet.absoluteFill} aria-hidden>
              {renderCircles(alternateLamps, 3, 'rgba(255, 243, 176, 0.35)')}
              {renderCircles(alternateLamps, 0, '#FFFBE0')}
            </Svg>
          </Blinking>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({cover: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
