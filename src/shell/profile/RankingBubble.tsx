import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {StyleSheet} from 'react-native';
import {route} from '@/core/navigation/navigate';
import {isTablet, normalize} from '@/core/scaling';
import {FloatingBubble, getBubbleSpace} from '../FloatingBubble';

const SIDE = 90;
/** What the profile leaves free at its end, over which the bubble floats on a phone. */
export const RANKING_BUBBLE_SPACE = getBubbleSpace(SIDE);

/** Leads to the campaign rankings. Closed, it comes back where it was as soon as the screen is shown again. */
export function RankingBubble() {
  const [isHidden, setHidden] = useState(false);
  useFocusEffect(useCallback(() => setHidden(false), []));
  return (
    <FloatingBubble
      picture={require('@/resource/images/ranking.png')}
      label="การจัดอันดับ"
      isHidden={isHidden}
      onPress={() => route('SelectCampaign')}
      onClose={() => setHidden(true)}
      side={SIDE}
      style={isTablet && styles.beside}
    />
  );
}

// On a tablet the end of the window holds links when the page opens. Here nothing is read, and the bubble scrolls along.
const styles = StyleSheet.create({beside: {top: normalize(300), bottom: 'auto'}});
