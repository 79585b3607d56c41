/*
 * Renders a game around the state and actions passed in as `game`, and lets the active game choose
 * between two interchangeable components. A press in the game runs `playOnce`, which resolves to
 * the index of the won entry. The game reports the won reward through `getWinner`, and
 * `showResult` then permits the next play and opens the result dialog. Until the game is ready, a
 * loading view with a retry takes the place of the card and the game. The dialogs stay mounted
 * outside that switch, so their refs work in both states.
 */
import {useRef} from 'react';
import {type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {LiveRegion} from '@/components/display/LiveRegion';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {CardForm, Touchable} from '@/components/layout';
import {SEND_NOTI_GOLD} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {RewardItem} from '@/core/records/reward';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {ModalgetReward, type ModalgetRewardHandle} from '@/dialogs/modals/sales/ModalgetReward';
import {Modalwarning, type ModalwarningHandle} from '@/dialogs/modals/sales/Modalwarning';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {ImageBackground} from '@/platform/ImageBackground';
import {Text} from '@/platform/Text';
import {GameHead} from './GameHead';
import {GameLoading} from './GameLoading';
import {NO_POINTS, NoPoints} from './NoPoints';
import {listPrizesByValue} from './prizes';
import {RBRewardList, type RBRewardListHandle} from './RBRewardList';
import {RetryNotice} from './RetryNotice';
import {SlotMachine} from './slot/SlotMachine';
import {useBackGuard} from './useBackGuard';
import type {useGame} from './useGame';
import {PrizeWheel} from './wheel/PrizeWheel';

interface GameScreenProps {
  /**
   * The caller runs the hook and passes its result, so this component keeps no state of the play
   * itself.
   */
  game: ReturnType<typeof useGame>;
  title?: string;
  background: ImageSourcePropType;
  /** Route name of the screen that opens for the next play. The default is "Lucky". */
  replayRoute?: string;
}

/** The screen of the prize wheel and the slot machine. Shows the remaining points, and the result of each play. */
export function GameScreen({game, title, background, replayRoute}: GameScreenProps) {
  const {rewards = [], pointsLeft = 0, activeGame, isPlaying, retryPrompt} = game;
  const result = useRef<ModalgetRewardHandle>(null);
  const warning = useRef<ModalwarningHandle>(null);
  const prizes = useRef<RBRewardListHandle>(null);
  // Follows `isPlaying`, the same flag that blocks leaving through the header and disables the
  // link to the prizes.
  useBackGuard(isPlaying, () => warning.current?.openModal('กรุณาอย่ากด "กลับ" ขณะเล่นเกมส์', 650));

  /** Plays once. Resolves to the index of the won entry in `rewards`, or to -1 if there is no result to show. */
  const playOnce = async () => {
    // May resolve to undefined, in which case neither check below matches: no warning opens and
    // the result is -1.
    const outcome = await game.runPlay();
    if (outcome?.end === 'noPoints') warning.current?.openModal(NO_POINTS, 2000);
    // The index refers to `rewards` in the order given to the game, not to the sorted copy for the
    // prize list. Index 0 is a valid win, so callers have to compare with -1 and not test for a
    // falsy value.
    return outcome?.end === 'finished' ? outcome.index : -1;
  };
  const showResult = ({uri, type, r_name, id_reward}: RewardItem) => {
    // Doesn't wait until the result dialog is closed.
    game.allowNextPlay();
    result.current?.openModal(uri, type, r_name, replayRoute);
    // Not awaited, so a slow or failed notification neither delays nor hides the result. The catch
    // also prevents an unhandled rejection.
    GET(SEND_NOTI_GOLD(id_reward)).catch((failure) => {
      if (__DEV__) console.warn(failure);
    });
  };

  // Any type other than exactly "Slot" gives the wheel, also when there is no active game.
  const Game = activeGame?.typeGame === 'Slot' ? SlotMachine : PrizeWheel;
  // The retry dialog needs no ref, as it is visible for as long as `retryPrompt` is set. The
  // message about missing points waits until `isPlaying` is false, so that using the last point
  // doesn't show it during the play.
  return (
    <ImageBackground source={background} resizeMode="cover" style={styles.screen}>
      <GameHead title={title} canLeave={!isPlaying} />
      {game.isReady ? (
        <>
          <CardForm viewStyle={styles.card}>
            <HeaderIcon image={icon.wheel} title={`จำนวนสิทธิ์คงเหลือ  ${pointsLeft}  สิทธิ์ `} />
            <Touchable
              role="link"
              disabled={isPlaying}
              onPress={() => prizes.current?.open({rewardsList: listPrizesByValue(rewards)})}
              style={styles.prizes}
            >
              <Text style={styles.link}>ดูของรางวัล</Text>
            </Touchable>
          </CardForm>
          <View style={styles.game}>
            <Game rewards={rewards} canPlay={pointsLeft > 0} onPressButton={playOnce} getWinner={showResult} />
            <LiveRegion style={styles.foot}>{pointsLeft <= 0 && !isPlaying && <NoPoints />}</LiveRegion>
          </View>
        </>
      ) : (
        <GameLoading isLoading={game.isLoading} message={game.message} onRetry={game.load} />
      )}
      <ModalFrame visible={!!retryPrompt}>
        <DialogCard>{retryPrompt && <RetryNotice retryPrompt={retryPrompt} />}</DialogCard>
      </ModalFrame>
      <RBRewardList ref={prizes} />
      <Modalwarning ref={warning} />
      <ModalgetReward ref={result} />
    </ImageBackground>
  );
}

/**
 * `foot` has a minimum height, so the game keeps its place when the message below it appears.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.bg_red},
  card: {width: width * 0.8, alignSelf: 'center'},
  prizes: {alignSelf: 'center', paddingBottom: 0},
  link: {...fontStyle.Medium18, color: color.red_main, textDecorationLine: 'underline'},
  game: {flex: 1, justifyContent: 'center'},
  foot: {alignItems: 'center', minHeight: normalize(46), paddingTop: normalize(8)},
});
