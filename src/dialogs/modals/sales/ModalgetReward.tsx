import type {Ref} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {dispatch, route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {animation} from '@/core/theme/animations';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {Text} from '@/platform/Text';

type Values = [
  /** The prize's picture. */
  uri: string,
  /** "reward" for a prize. */
  result: string,
  /** The prize's name. */
  prize: string,
  /** The game that the next play opens. */
  replay: string,
];

export type ModalgetRewardHandle = ModalHandle<Values>;

/** What a play has won, and the way to the next one. */
export function ModalgetReward({ref}: {ref?: Ref<ModalgetRewardHandle>}) {
  const dialog = useDialog<Values>('ModalgetReward', ref);
  const {values, close} = dialog;
  const [uri, result, prize, replay] = values;
  const isPrize = result === 'reward';

  const seePrizes = () => {
    close();
    route('RewardsHistory');
  };
  const playAgain = () => {
    close();
    dispatch(replay || 'Lucky', {}, true);
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard look="content_getReward">
        <ImageComponent source={isPrize ? {uri} : icon.sad} style={look.picture} />
        <Text style={styles.text_success}>{isPrize ? 'ยินดีด้วย คุณได้รับรางวัล' : 'เสียใจด้วย'}</Text>
        <Text style={styles.note}>{isPrize ? prize : 'คุณพลาดรางวัลไป ลองใหม่อีกครั้งนะ'}</Text>
        <Row style={look.buttons}>
          {isPrize && <ButtonMain title="ดูของรางวัล" touchStyle={look.button} onPress={seePrizes} />}
          <ButtonMain title="เล่นอีกครั้ง" touchStyle={look.button} onPress={playAgain} />
        </Row>
      </DialogCard>
      {isPrize && <AnimationPlayer source={animation.fireworks} style={look.fireworks} />}
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  picture: {width: normalize(280), height: normalize(200)},
  buttons: {alignSelf: 'stretch', gap: normalize(8), marginTop: normalize(20)},
  button: {flex: 1},
  fireworks: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
});
