import {StyleSheet} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {Glyph} from '@/platform/Glyph';
import {ICON_SIZE} from './barStyles';

interface BackButtonProps {
  onPress: OnPress;
  size?: number;
  tint?: string;
}

export const BackButton = ({onPress, size = ICON_SIZE, tint = '#fff'}: BackButtonProps) => (
  <Touchable onPress={onPress} style={styles.area} aria-label="ย้อนกลับ">
    <Glyph set="Entypo" name="chevron-thin-left" size={size} color={tint} />
  </Touchable>
);

const PADDING_LEFT = normalize(8);
const PADDING_RIGHT = normalizeUp(44) - ICON_SIZE - PADDING_LEFT;

const styles = StyleSheet.create({
  // Padding enlarges the touch area, because browsers don't support `hitSlop`. The negative margin keeps the elements
  // next to the button in place.
  area: {
    zIndex: 1,
    marginRight: -PADDING_RIGHT,
    paddingLeft: PADDING_LEFT,
    paddingRight: PADDING_RIGHT,
    paddingVertical: normalize(9),
  },
});
