/*
 * Lets the user open one of nine boxes, while `useGame` runs the play and this component only
 * remembers the tapped box. A tap starts the shaking time and the play together, and the reward is
 * added to `tappedBox` once both are done. `OpenedBox` is visible while `isPlaying` is set, and
 * closing it calls `allowNextPlay`, which puts the box back. As soon as the game is ready, a
 * stored setting decides whether the tutorial opens.
 */
import {useEffect, useRef, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Row, Touchable} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {delay} from '@/core/clock';
import {getParams} from '@/core/navigation/navigate';
import {bg_game} from '@/core/net/endpoints';
import type {RewardItem} from '@/core/records/reward';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {ModalHandle} from '@/dialogs/frame/useDialog';
import {gameTutorial} from '@/dialogs/modals/sales/gameTutorial';
import {ModalTutorial} from '@/dialogs/modals/sales/ModalTutorial';
import {Modalwarning, type ModalwarningHandle} from '@/dialogs/modals/sales/Modalwarning';
import {DialogQueue} from '@/kit/base/DialogQueue';
import {imageFill} from '@/platform/imageFill';
import {Text} from '@/platform/Text';
import {GameHead} from '../GameHead';
import {GameLoading} from '../GameLoading';
import {NO_POINTS} from '../NoPoints';
import {listPrizesByValue} from '../prizes';
import {RBRewardList, type RBRewardListHandle} from '../RBRewardList';
import {useGame} from '../useGame';
import {Boxes} from './Boxes';
import {SHAKE_CYCLE} from './motion';
import {OpenedBox} from './OpenedBox';

/** The game with the nine boxes. Opening a box costs one point. The prize doesn't depend on the selected box. */
const Game = (props: ScreenProps) => {
  const {quo_num} = getParams<'Game'>(props);
  const game = useGame({quo_num, loadsActiveGame: true});
  const {rewards = [], pointsLeft = 0, activeGame, isPlaying, retryPrompt} = game;
  // Id 0 is only a starting value: the boxes get an `openedId` only during a play, so the first
  // box isn't taken for open. A missing `reward` means that the content isn't known yet.
  const [tappedBox, setTappedBox] = useState<{id: number; reward?: RewardItem}>({id: 0});
  const warning = useRef<ModalwarningHandle>(null);
  const prizes = useRef<RBRewardListHandle>(null);
  const tutorial = useRef<ModalHandle>(null);

  /** Plays once while the box shakes, and then shows what the box contains. */
  const openBox = async (id: number) => {
    // The boxes are disabled only for lack of points, not during a play, so a tap can still arrive
    // here and would replace the opened box.
    if (isPlaying) return;
    // Starts without a reward, which also removes the prize of the previous play before the dialog
    // shows again.
    setTappedBox({id});
    // Started before the play, so that the two times overlap instead of adding up. If shaking took
    // 2000 ms and the play 500 ms, the result would wait another 1500 ms; a play of 5000 ms would
    // add no wait.
    const shaken = delay(SHAKE_CYCLE);
    const outcome = await game.runPlay();
    if (outcome?.end === 'noPoints') warning.current?.openModal(NO_POINTS, 2000);
    // Any other end, or no outcome at all, leaves the box without a reward, and the delay runs out
    // unused.
    if (outcome?.end !== 'finished') return;
    await shaken;
    // Updates from the current state, as this runs long after the render in which the box was
    // tapped, and keeps the id.
    setTappedBox((box) => ({...box, reward: outcome.reward}));
  };

  // Depends on `isReady` alone, so it also runs when a retry succeeds after a failed load, but not
  // on each render during a play.
  useEffect(() => {
    if (!game.isReady) return;
    const showTutorial = async () => {
      // Skips the tutorial if the device can't store settings, as the user couldn't opt out of it.
      const isWanted = await gameTutorial.isWanted().catch(() => false);
      // Reading the setting takes time, and the screen may be gone by then, which leaves the ref
      // empty.
      if (isWanted) tutorial.current?.openModal();
    };
    void showTutorial();
  }, [game.isReady]);

  // The opened box, the warning and the tutorial share one `DialogQueue`, while the prize sheet
  // stays outside it. The sheet gets its prizes through `listPrizesByValue`, as its handle
  // requires sorted prizes.
  return (
    <View style={styles.screen}>
      <Image source={{uri: bg_game}} style={imageFill} />
      <GameHead title={activeGame?.headName} />
      {game.isReady ? (
        <>
          <CardForm viewStyle={styles.rights} cornerRadius={normalize(14)}>
            <Row justifyContent="space-between">
              <ImageComponent source={icon.game_icon} style={styles.star} />
              <View style={styles.what}>
                <Text style={styles.label}>จำนวนสิทธิ์คงเหลือ</Text>
                <Touchable
                  onPress={() => prizes.current?.open({rewardsList: listPrizesByValue(rewards)})}
                  style={styles.link}
                >
                  <Text style={styles.linkText}>ดูของรางวัล</Text>
                </Touchable>
              </View>
              <Text style={styles.count}>{pointsLeft}</Text>
              <Text style={styles.unit}>สิทธิ์</Text>
            </Row>
          </CardForm>
          <Boxes pointsLeft={pointsLeft} openedId={isPlaying ? tappedBox.id : undefined} onPress={openBox} />
        </>
      ) : (
        <GameLoading isLoading={game.isLoading} message={game.message} onRetry={game.load} />
      )}
      <DialogQueue>
        <OpenedBox visible={isPlaying} {...tappedBox} retryPrompt={retryPrompt} onClose={game.allowNextPlay} />
        <Modalwarning ref={warning} />
        <ModalTutorial ref={tutorial} />
      </DialogQueue>
      <RBRewardList ref={prizes} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.bg_red},
  rights: {width: '90%', alignSelf: 'center', marginVertical: normalize(40)},
  star: {width: normalize(37), height: normalize(37)},
  what: {flex: 1, marginLeft: normalize(10)},
  label: {...fontStyle.Regular20, color: color.gray_3},
  link: {alignSelf: 'flex-start', paddingVertical: 0},
  linkText: {...fontStyle.Medium18, color: color.red_main, textDecorationLine: 'underline'},
  count: {...fontStyle.Regular45, color: color.gray_3},
  unit: {...fontStyle.Regular24, marginLeft: normalize(6), color: color.gray_3},
});

export default screenWrapper()(Game);
