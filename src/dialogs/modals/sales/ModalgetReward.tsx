/*
 * Shows whether a play won a prize, using the four values that the dialog was opened with. One
 * comparison, stored in `isPrize`, decides the title, text, picture, effects and whether the
 * button to the prize history appears. Both buttons close the dialog before they navigate.
 */
import type {Ref} from 'react';
import {StyleSheet} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {AnimatedView} from '@/components/display/AnimatedView';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {dispatch, route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {animation} from '@/core/theme/animations';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {Text} from '@/platform/Text';
import {PrizeRays} from './PrizeRays';
import {playResultTexts} from './playTexts';

/**
 * The values are read by position. As they all are strings, the compiler wouldn't notice if two of
 * them were swapped.
 */
type Values = [
  /** URL of the prize's image. */
  uri: string,
  /** "reward" if the user has won a prize. */
  result: string,
  /** Name of the prize. */
  prize: string,
  /** Route name of the screen that opens for the next play. Defaults to "Lucky". */
  replay: string,
];

export type ModalgetRewardHandle = ModalHandle<Values>;

/** Dialog with the result of one play of a reward game, and a button to play again. */
export function ModalgetReward({ref}: {ref?: Ref<ModalgetRewardHandle>}) {
  const dialog = useDialog<Values>('ModalgetReward', ref);
  const {values, close} = dialog;
  const [uri, result, prize, replay] = values;
  // An exact match: a different spelling or a missing value counts as a loss.
  const isPrize = result === 'reward';
  const {title, text} = playResultTexts(isPrize, prize);
  // Leaves out the fireworks for users who have asked their system for less motion.
  const isStill = useReducedMotion();

  const seePrizes = () => {
    close();
    route('RewardsHistory');
  };
  const playAgain = () => {
    close();
    // Uses `||` instead of a default value in the destructuring, so that an empty route name falls
    // back as well.
    dispatch(replay || 'Lucky', {}, true);
  };

  // The rays and fireworks come before the picture and are positioned absolutely, so they lie
  // behind it and don't push the content down.
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        look="content_getReward"
        foot={
          <Row style={look.buttons}>
            {isPrize && <ButtonMain title="ดูของรางวัล" touchStyle={look.button} onPress={seePrizes} />}
            <ButtonMain title="เล่นอีกครั้ง" touchStyle={look.button} onPress={playAgain} />
          </Row>
        }
      >
        {isPrize && (
          <>
            <PrizeRays style={look.rays} />
            {!isStill && <AnimationPlayer source={animation.fireworks} style={look.fireworks} />}
          </>
        )}
        <AnimatedView animation={appearing}>
          <ImageComponent source={isPrize ? {uri} : icon.sad} style={look.picture} />
        </AnimatedView>
        <Text style={styles.text_success}>{title}</Text>
        <Text style={[styles.note, isPrize && look.prize]}>{text}</Text>
      </DialogCard>
    </DialogFrame>
  );
}

/**
 * Has to stay above `appearing`, which calls it while the module loads.
 */
const pictureStyle = (scale: number) => ({transform: [{scale}]});
/**
 * The picture pops in: it overshoots to 1.12 times its size after 270 ms (45% of 600 ms), dips to
 * 0.96 at 420 ms, and settles at its real size.
 */
const appearing = {
  animationName: {
    '0%': pictureStyle(0.3),
    '45%': pictureStyle(1.12),
    '70%': pictureStyle(0.96),
    '100%': pictureStyle(1),
  },
  animationDuration: 600,
  animationTimingFunction: 'ease-out',
};

const look = StyleSheet.create({
  picture: {width: normalize(280), height: normalize(200)},
  buttons: {alignSelf: 'stretch', gap: normalize(8), marginTop: normalize(20)},
  button: {flex: 1},
  prize: {...fontStyle.Bold24, color: color.red_main},
  rays: {position: 'absolute', top: normalize(-30), width: normalize(280), height: normalize(280)},
  fireworks: {position: 'absolute', top: normalize(-20), width: normalize(250), height: normalize(250)},
});
