import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {RewardItem} from '@/core/records/reward';
import {normalize} from '@/core/scaling';
import {animation} from '@/core/theme/animations';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {Text} from '@/platform/Text';
import {appearing, growing} from './boxMotion';
import {GiftStage} from './GiftStage';
import {HitchNotice} from './HitchNotice';
import {Moving} from './Moving';
import type {OpenHitch} from './useGame';

const FIREWORKS = 2200;

interface OpenedBoxProps {
  visible: boolean;
  /** The box that was tapped. */
  id: number;
  /** What it holds, once that may be seen. */
  reward?: RewardItem;
  hitch?: OpenHitch;
  onClose: () => void;
}

/** The tapped box over the screen: it shakes until its result is there, and opens. */
export function OpenedBox({visible, id, reward, hitch, onClose}: OpenedBoxProps) {
  const isPrize = !!reward && reward.type !== 'empty';
  return (
    <ModalFrame visible={visible} backdropColor="rgba(0, 0, 0, 0.5)">
      <Moving by={growing} style={styles.card}>
        {hitch ? (
          <View style={styles.words}>
            <HitchNotice hitch={hitch} />
          </View>
        ) : (
          <>
            <GiftStage number={id + 1} content={reward && (isPrize ? {uri: reward.uri} : icon.sad)} isPrize={isPrize} />
            <View style={styles.words} accessibilityLiveRegion="polite">
              {reward ? (
                <Moving by={appearing}>
                  <Text style={styles.title}>{isPrize ? 'ยินดีด้วย คุณได้รับรางวัล' : 'เสียใจด้วย'}</Text>
                  <Text style={[styles.text, isPrize && styles.prize]}>
                    {isPrize ? reward.r_name : 'คุณพลาดรางวัลไป ลองใหม่อีกครั้งนะ'}
                  </Text>
                </Moving>
              ) : (
                <>
                  <Text style={styles.title}>ลุ้นนนน~~~</Text>
                  <Text style={styles.text}>กรุณารอสักครู่</Text>
                </>
              )}
            </View>
          </>
        )}
        <Fireworks isLit={isPrize} />
        {reward && (
          <Touchable aria-label="ปิด" hitSlop={normalize(10)} onPress={onClose} style={styles.close}>
            <Text style={styles.cross}> X </Text>
          </Touchable>
        )}
      </Moving>
    </ModalFrame>
  );
}

/** They load while the box shakes, so that they burst at once. */
function Fireworks({isLit}: {isLit: boolean}) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    setOver(false);
    if (!isLit) return;
    const end = setTimeout(() => setOver(true), FIREWORKS);
    return () => clearTimeout(end);
  }, [isLit]);
  if (isOver) return null;
  return <AnimationPlayer key={`${isLit}`} source={animation.fireworks} autoPlay={isLit} style={styles.fireworks} />;
}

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
