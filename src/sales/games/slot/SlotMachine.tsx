/*
 * Draws the machine and connects a play to its reels. `useAnimatedPlay` holds the state of the
 * play and calls `start` with an index into `rewards`, which becomes a row of symbols for
 * `SlotReels`. Each symbol is a single character that stands for a position in the image list, and
 * `renderContent` turns it back into a picture. `isBusy` and `prizeIndex` drive the lamps, the
 * knob and the blinking frame.
 */
import {useCallback, useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';
import {ImageWithFallback} from '@/components/display/ImageWithFallback';
import {settings} from '@/core/config';
import {fontType} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {Blinking, Lamps} from '../Lamps';
import {PlayControl} from '../PlayControl';
import {type AnimatedGameProps, useAnimatedPlay} from '../useAnimatedPlay';
import {Body, Glass, Knob, LAMP_POSITIONS, scaled, VIEW_BOX, WinFrame} from './drawing';
import {initialRow, reelImageNames, rowForReward, SYMBOLS} from './reels';
import {SlotReels, type SlotReelsHandle} from './SlotReels';

/**
 * The window of 304 by 184 has room for four cells side by side and two in height: the middle row
 * in full, with half a cell above and below it.
 */
const CELL = {width: scaled(76), height: scaled(92)};
const SPIN_DURATION = 4000;
/** Used if the device is set to reduce motion. */
const SHORT_SPIN_DURATION = 800;

/**
 * A slot machine. All reels stop at the reward's image, which is named after its price. If there is no such image, the
 * reels show a mixed row.
 */
export function SlotMachine(props: AnimatedGameProps) {
  const {rewards, canPlay} = props;
  const images = useMemo(() => reelImageNames(rewards), [rewards]);
  // Kept in state, so that the row at rest doesn't change with later renders.
  const [start] = useState(() => initialRow(images));
  const reels = useRef<SlotReelsHandle>(null);
  // The reels and `useAnimatedPlay` need the same value, or the play and the last reel would end
  // at different times.
  const duration = useReducedMotion() ? SHORT_SPIN_DURATION : SPIN_DURATION;
  const animatedPlay = useAnimatedPlay(props, {
    start: (index) => reels.current?.spinTo(rowForReward(rewards[index], images)),
    duration,
    rest: 1200,
  });

  // Must stay the same function between renders, as each reel is memoized and would otherwise
  // redraw all its cells whenever the play's state changes.
  const renderContent = useCallback(
    (symbol: string) => {
      const index = SYMBOLS.indexOf(symbol);
      return (
        <ImageWithFallback uri={`${settings.fileStore}/reward/${images[index]}.png`} style={styles.picture}>
          <Text numberOfLines={3} style={styles.name}>
            {rewards[index].r_name}
          </Text>
        </ImageWithFallback>
      );
    },
    [images, rewards],
  );

  // Later elements cover earlier ones, so the glass and the frame have to follow the window with
  // the reels.
  return (
    <View style={styles.machine}>
      <Body />
      <View style={styles.window} aria-hidden>
        <SlotReels
          ref={reels}
          text={start}
          range={SYMBOLS.slice(0, images.length)}
          renderContent={renderContent}
          width={CELL.width}
          height={CELL.height}
          duration={duration}
        />
      </View>
      <Glass />
      {animatedPlay.prizeIndex !== undefined && (
        <Blinking intervalMs={200}>
          <WinFrame />
        </Blinking>
      )}
      <Lamps positions={LAMP_POSITIONS} viewBox={VIEW_BOX} radius={3} isRunning={animatedPlay.isBusy} />
      <View style={styles.knob}>
        <Knob isLit={!animatedPlay.isBusy && canPlay} />
        <PlayControl animatedPlay={animatedPlay} canPlay={canPlay} labelStyle={styles.label} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  machine: {width: scaled(360), height: scaled(400), alignSelf: 'center'},
  window: {
    position: 'absolute',
    top: scaled(97),
    left: scaled(28),
    width: scaled(304),
    height: scaled(184),
    justifyContent: 'center',
    borderRadius: scaled(8),
    overflow: 'hidden',
  },
  picture: {width: scaled(68), height: scaled(68)},
  name: {width: scaled(68), fontFamily: fontType.bold, fontSize: scaled(12), color: '#9C0B20', textAlign: 'center'},
  knob: {
    position: 'absolute',
    top: scaled(306),
    left: scaled(80),
    width: scaled(200),
    height: scaled(56),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {fontFamily: fontType.black, fontSize: scaled(26), color: '#8E0C20'},
});
