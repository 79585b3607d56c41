import {useCallback, useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';
import {ImageWithFallback} from '@/components/display/ImageWithFallback';
import {settings} from '@/core/config';
import {fontType} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {Blinking, Lamps} from '../Lamps';
import {PlayControl} from '../PlayControl';
import {type ShownGameProps, useShow} from '../useShow';
import {Body, Glass, Hit, Knob, LAMPS, sized, VIEW} from './drawing';
import {firstRow, reelPictures, rowOf, SIGNS} from './reels';
import {SlotReels, type SlotReelsHandle} from './SlotReels';

const CELL = {width: sized(76), height: sized(92)};
const SPIN = 4000;
/** For whoever asks the system for less motion. */
const SHORT_SPIN = 800;

/** A slot machine that stops with four equal pictures when the won reward has its own. */
export function SlotMachine(props: ShownGameProps) {
  const {rewards, canPlay} = props;
  const pictures = useMemo(() => reelPictures(rewards), [rewards]);
  const [start] = useState(() => firstRow(pictures));
  const reels = useRef<SlotReelsHandle>(null);
  const duration = useReducedMotion() ? SHORT_SPIN : SPIN;
  const show = useShow(props, {
    start: (index) => reels.current?.spinTo(rowOf(rewards[index], pictures)),
    duration,
    rest: 1200,
  });

  const renderContent = useCallback(
    (sign: string) => {
      const index = SIGNS.indexOf(sign);
      return (
        <ImageWithFallback uri={`${settings.fileStore}/reward/${pictures[index]}.png`} style={styles.picture}>
          <Text numberOfLines={3} style={styles.name}>
            {rewards[index].r_name}
          </Text>
        </ImageWithFallback>
      );
    },
    [pictures, rewards],
  );

  return (
    <View style={styles.machine}>
      <Body />
      <View style={styles.window} aria-hidden>
        <SlotReels
          ref={reels}
          text={start}
          range={SIGNS.slice(0, pictures.length)}
          renderContent={renderContent}
          width={CELL.width}
          height={CELL.height}
          duration={duration}
        />
      </View>
      <Glass />
      {show.prizeIndex !== undefined && (
        <Blinking every={200}>
          <Hit />
        </Blinking>
      )}
      <Lamps places={LAMPS} viewBox={VIEW} radius={3} isRunning={show.isBusy} />
      <View style={styles.knob}>
        <Knob isLit={!show.isBusy && canPlay} />
        <PlayControl show={show} canPlay={canPlay} labelStyle={styles.label} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  machine: {width: sized(360), height: sized(400), alignSelf: 'center'},
  window: {
    position: 'absolute',
    top: sized(97),
    left: sized(28),
    width: sized(304),
    height: sized(184),
    justifyContent: 'center',
    borderRadius: sized(8),
    overflow: 'hidden',
  },
  picture: {width: sized(68), height: sized(68)},
  name: {width: sized(68), fontFamily: fontType.bold, fontSize: sized(12), color: '#9C0B20', textAlign: 'center'},
  knob: {
    position: 'absolute',
    top: sized(306),
    left: sized(80),
    width: sized(200),
    height: sized(56),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {fontFamily: fontType.black, fontSize: sized(26), color: '#8E0C20'},
});
