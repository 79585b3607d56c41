import {Image, Pressable, StyleSheet} from 'react-native';
import {AnimatedView} from '@/components/display/AnimatedView';
import {columnWidth, height, normalize} from '@/core/scaling';
import {Gift} from './Gift';
import {inviting, returning} from './motion';

/** Height of a box. Limited on low screens, so that all boxes are visible at once. */
const HEIGHT = Math.min(normalize(100), height * 0.15);

interface BoxProps {
  id: number;
  /** Whether the box is being opened in a dialog. Its place among the boxes is then empty. */
  isInDialog: boolean;
  /** Whether the box wobbles, to invite the user to tap it. */
  isInviting: boolean;
  disabled: boolean;
  onPress: (id: number) => void;
}

/** One of the closed boxes that the user can select. */
export const Box = ({id, isInDialog, isInviting, disabled, onPress}: BoxProps) => (
  <Pressable
    role="button"
    aria-label={`กล่องที่ ${id + 1}`}
    disabled={disabled}
    onPress={() => onPress(id)}
    style={({pressed}) => [styles.place, pressed && styles.pressed, isInDialog && styles.bare]}
  >
    {!isInDialog && (
      <>
        <Image source={require('@/resource/images/giftLight.png')} style={styles.light} />
        <AnimatedView animation={returning}>
          <AnimatedView animation={isInviting && inviting} style={styles.gift}>
            <Gift number={id + 1} width={HEIGHT * 1.04} />
          </AnimatedView>
        </AnimatedView>
      </>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  place: {
    width: columnWidth(3),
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
  gift: {transformOrigin: 'bottom'},
});
