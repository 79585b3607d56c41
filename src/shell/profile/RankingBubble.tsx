import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {route} from '@/core/navigation/navigate';
import {FloatingBubble} from '../FloatingBubble';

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
      side={90}
    />
  );
}
