import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {StyleSheet} from 'react-native';
import {route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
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
      style={styles.place}
      pictureStyle={styles.picture}
    />
  );
}

const styles = StyleSheet.create({
  place: {right: normalize(10), top: normalize(300), zIndex: 99},
  picture: {width: normalize(90), height: normalize(90)},
});
