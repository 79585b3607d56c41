/*
 * Shows the dialog for a tapped box in a state that follows from its props alone. With neither a
 * reward nor a retry prompt, the closed box shakes above a request to wait. Once the reward
 * arrives, the same dialog opens the box, tells the result, offers the close button and, for a
 * prize, starts the fireworks. A retry prompt takes the place of both the box and the text.
 */
import {StyleSheet} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';
import {AnimatedView} from '@/components/display/AnimatedView';
import {LiveRegion} from '@/components/display/LiveRegion';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {RewardItem} from '@/core/records/reward';
import {normalize} from '@/core/scaling';
import {animation} from '@/core/theme/animations';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {playResultTexts} from '@/dialogs/modals/sales/playTexts';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {Text} from '@/platform/Text';
import {RetryNotice} from '../RetryNotice';
import type {RetryPrompt} from '../useGame';
import {GiftStage} from './GiftStage';
import {appearing, growing} from './motion';

interface OpenedBoxProps {
  visible: boolean;
  /** Id of the tapped box. */
  id: number;
  /** Content of the box. Not set until the box opens. */
  reward?: RewardItem;
  /**
   * Takes precedence over the reward: while it is set, the box is hidden and the notice replaces
   * the text.
   */
  retryPrompt?: RetryPrompt;
  /**
   * Called by the close button, which appears together with the reward, so that button can't
   * dismiss a box that is still shaking.
   */
  onClose: () => void;
}

/**
 * False both for an empty box and for one whose content isn't known yet. Check the reward itself
 * to tell a loss from waiting.
 */
const isPrizeReward = (reward?: RewardItem) => reward !== undefined && reward.type !== 'empty';

/** The text of the dialog: a failure with a retry button, the content of the box, or a request to wait. */
function BoxMessage({retryPrompt, reward}: Pick<OpenedBoxProps, 'retryPrompt' | 'reward'>) {
  if (retryPrompt) return <RetryNotice retryPrompt={retryPrompt} />;
  if (!reward)
    return (
      <>
        <Text style={styles.title}>ลุ้นนนน~~~</Text>
        <Text style={styles.text}>กรุณารอสักครู่</Text>
      </>
    );
  // The reward is known here, so false means an empty box.
  const isPrize = isPrizeReward(reward);
  const {title, text} = playResultTexts(isPrize, reward.r_name);
  return (
    <AnimatedView animation={appearing}>
      <Text style={styles.title}>{title}</Text>
      <Text style={[styles.text, isPrize && styles.prize]}>{text}</Text>
    </AnimatedView>
  );
}

/** A dialog with the tapped box, which shakes until its content is known, and then opens. */
export function OpenedBox({visible, id, reward, retryPrompt, onClose}: OpenedBoxProps) {
  const isMotionReduced = useReducedMotion();
  // A prize changes the key of the fireworks from "false" to "true", which mounts a new player
  // with autoPlay already on. An empty box keeps the key, and the player stays idle.
  const isPrize = isPrizeReward(reward);
  return (
    <ModalFrame visible={visible} backdropColor="rgba(0, 0, 0, 0.5)">
      <AnimatedView animation={growing} style={styles.card}>
        {!retryPrompt && (
          <GiftStage number={id + 1} content={reward && (isPrize ? {uri: reward.uri} : icon.sad)} isPrize={isPrize} />
        )}
        <LiveRegion style={styles.words}>
          <BoxMessage retryPrompt={retryPrompt} reward={reward} />
        </LiveRegion>
        {/* The fireworks load while the box shakes, so that they can start without delay. */}
        {!isMotionReduced && (
          <AnimationPlayer
            key={`${isPrize}`}
            source={animation.fireworks}
            autoPlay={isPrize}
            style={styles.fireworks}
          />
        )}
        {reward && (
          <Touchable aria-label="ปิด" hitSlop={normalize(10)} onPress={onClose} style={styles.close}>
            <Text style={styles.cross}> X </Text>
          </Touchable>
        )}
      </AnimatedView>
    </ModalFrame>
  );
}

/**
 * The card must not clip its children: the fireworks extend by 30 on each side, so they span 360
 * on a card that is 300 wide.
 */
const styles = StyleSheet.create({
  card: {width: normalize(300), borderRadius: 2 * BORDER_RADIUS, backgroundColor: '#fff'},
  words: {alignItems: 'center', justifyContent: 'center', minHeight: normalize(116), padding: normalize(14)},
  title: {...fontStyle.Bold28, color: color.black, textAlign: 'center'},
  text: {...fontStyle.Medium20, color: color.gray_input, textAlign: 'center'},
  prize: {...fontStyle.Bold24, color: color.red_main},
  close: {position: 'absolute', top: 10, right: 10, paddingVertical: 0},
  cross: {...fontStyle.Regular22, color: '#fff'},
  fireworks: {
    position: 'absolute',
    top: normalize(-70),
    left: normalize(-30),
    right: normalize(-30),
    height: normalize(360),
  },
});
