import {Image, Pressable, StyleSheet} from 'react-native';
import {height, normalize, width} from '@/core/scaling';
import {inviting, returning} from './boxMotion';
import {Moving} from './Moving';
import {SealNumber} from './SealNumber';

/** Low windows get lower boxes, so that all of them are seen at once. */
const HEIGHT = Math.min(normalize(100), height * 0.15);
const GIFT = HEIGHT * 1.04;

interface BoxProps {
  id: number;
  /** It stands in the dialog, which opens it. */
  isAway: boolean;
  /** It moves a little, to be chosen. */
  isInviting: boolean;
  disabled: boolean;
  onPress: (id: number) => void;
}

/** One of the closed boxes from which the user chooses. */
export function Box({id, isAway, isInviting, disabled, onPress}: BoxProps) {
  return (
    <Pressable
      role="button"
      aria-label={`กล่องที่ ${id + 1}`}
      disabled={disabled}
      onPress={() => onPress(id)}
      style={({pressed}) => [styles.place, pressed && styles.pressed, isAway && styles.bare]}
    >
      {!isAway && (
        <>
          <Image source={require('@/resource/images/giftLight.png')} style={styles.light} />
          <Moving by={returning}>
            <Moving by={isInviting ? inviting : undefined} style={styles.gift}>
              <Image source={require('@/resource/images/gift.png')} style={styles.picture} />
              <SealNumber value={id + 1} box={GIFT} />
            </Moving>
          </Moving>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: {
    width: width / 3,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: HEIGHT * 0.06,
    borderWidth: 1,
    borderColor: '#fff',
    backgroundColor: 'rgb(72, 72, 72)',
  },
  pressed: {backgroundColor: 'rgb(100, 100, 100)'},
  bare: {backgroundColor: 'transparent'},
  light: {position: 'absolute', top: 0, width: HEIGHT * 1.25, height: HEIGHT},
  gift: {width: GIFT, height: GIFT * 0.85, transformOrigin: 'bottom'},
  picture: {width: '100%', height: '100%'},
});
