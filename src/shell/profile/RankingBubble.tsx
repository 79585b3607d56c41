import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {StyleSheet} from 'react-native';
import {route} from '@/core/navigation/navigate';
import {isTablet, normalize} from '@/core/scaling';
import {FloatingBubble, getBubbleSpace} from '../FloatingBubble';

const SIDE = 90;
/** Space to leave below the profile on phones, so that the bubble doesn't cover the end of the content. */
export const RANKING_BUBBLE_SPACE = getBubbleSpace(SIDE);

/**
 * A floating button that opens the campaign rankings. If the user closes it, it comes back in the same place when the
 * screen regains focus.
 */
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

// On tablets, the bubble scrolls with the page, in a place without text. At the bottom of the window, it would cover
// links.
const styles = StyleSheet.create({beside: {top: normalize(300), bottom: 'auto'}});
