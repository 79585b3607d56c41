import {useEffect, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {image} from '@/core/theme/images';
import {imageFill} from '@/platform/imageFill';
import {NoPoints} from '../NoPoints';
import {Box} from './Box';

const BOXES = Array.from({length: 9}, (_, id) => id);

interface BoxesProps {
  pointsLeft: number;
  /** Id of the box that is being opened. */
  openedId?: number;
  onPress: (id: number) => void;
}

/** The nine boxes of the game, in front of the logo. */
export function Boxes({pointsLeft, openedId, onPress}: BoxesProps) {
  const isPlaying = openedId !== undefined;
  const canPlay = pointsLeft > 0;
  const invitingId = useInvitingBox(canPlay && !isPlaying);
  return (
    <View style={styles.boxes}>
      <Image source={image.logo_kuv} style={imageFill} resizeMode="contain" />
      {BOXES.map((id) => (
        <Box
          key={id}
          id={id}
          isInDialog={id === openedId}
          isInviting={id === invitingId}
          disabled={!canPlay}
          onPress={onPress}
        />
      ))}
      {!canPlay && !isPlaying && (
        <View style={styles.shut} accessibilityLiveRegion="polite">
          <NoPoints />
        </View>
      )}
    </View>
  );
}

/** Returns the id of the box that currently wobbles, to invite the user to tap it; -1 for none. */
function useInvitingBox(isEnabled: boolean) {
  const [invitingId, setInvitingId] = useState(-1);
  useEffect(() => {
    if (!isEnabled) return;
    const timer = setInterval(() => setInvitingId((last) => (last + 5) % BOXES.length), 1800);
    return () => {
      clearInterval(timer);
      setInvitingId(-1);
    };
  }, [isEnabled]);
  return invitingId;
}

const styles = StyleSheet.create({
  boxes: {flexDirection: 'row', flexWrap: 'wrap', borderRadius: 8, overflow: 'hidden', backgroundColor: '#fff'},
  shut: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(52, 52, 52, 0.6)',
  },
});
