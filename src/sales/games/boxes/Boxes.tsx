import {useEffect, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {image} from '@/core/theme/images';
import {NoPoints} from '../NoPoints';
import {Box} from './Box';

const BOXES = Array.from({length: 9}, (_, id) => id);

interface BoxesProps {
  /** The points that are left. */
  total: number;
  /** The box that is being opened. */
  away?: number;
  onPress: (id: number) => void;
}

/** The nine boxes of the game, in front of the logo. */
export function Boxes({total, away, onPress}: BoxesProps) {
  const isPlaying = away !== undefined;
  const canPlay = total > 0;
  const inviting = useInvitation(canPlay && !isPlaying);
  return (
    <View style={styles.boxes}>
      <Image source={image.logo_kuv} style={styles.logo} resizeMode="contain" />
      {BOXES.map((id) => (
        <Box key={id} id={id} isAway={id === away} isInviting={id === inviting} disabled={!canPlay} onPress={onPress} />
      ))}
      {!canPlay && !isPlaying && (
        <View style={styles.shut} accessibilityLiveRegion="polite">
          <NoPoints />
        </View>
      )}
    </View>
  );
}

/** The box that asks to be chosen: now this one, now that. */
function useInvitation(isOpen: boolean) {
  const [inviting, setInviting] = useState(-1);
  useEffect(() => {
    if (!isOpen) return;
    const next = setInterval(() => setInviting((last) => (last + 5) % BOXES.length), 1800);
    return () => {
      clearInterval(next);
      setInviting(-1);
    };
  }, [isOpen]);
  return inviting;
}

const styles = StyleSheet.create({
  boxes: {flexDirection: 'row', flexWrap: 'wrap', borderRadius: 8, overflow: 'hidden', backgroundColor: '#fff'},
  logo: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  shut: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(52, 52, 52, 0.6)',
  },
});
