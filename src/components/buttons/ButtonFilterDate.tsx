/*
 * Places a `DateFilterChip` at the lower layer's left edge as a floating, bordered box. The chip
 * handles the picker and the clear button; this wrapper supplies the look and passes `onPress` on
 * as `onChange`.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {DateFilterChip, type DateFilterProps} from './DateFilterChip';
import {useFloatingButtonStyle} from './useFloatingButtonStyle';

interface ButtonFilterDateProps extends DateFilterProps {
  viewStyle?: StyleProp<ViewStyle>;
  /**
   * Receives `refs` and the picked day, or just "clear" without a date.
   */
  onPress?: (refs: string, date?: Date) => void;
}

/** A floating button that filters a list by day. */
export const ButtonFilterDate = ({viewStyle, onPress, ...props}: ButtonFilterDateProps) => (
  <DateFilterChip
    {...props}
    tint={color.bg}
    style={[useFloatingButtonStyle(), styles.place, viewStyle]}
    onChange={onPress}
  />
);

const styles = StyleSheet.create({
  place: {
    alignSelf: 'flex-start',
    left: normalize(30),
    zIndex: 22,
    borderWidth: 2,
    borderRadius: normalize(5),
    backgroundColor: color.primary_black,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
});
