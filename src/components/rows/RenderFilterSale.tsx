/*
 * Draws one option of a radio group as a pill with a gradient. The pill keeps no state: it reports
 * the id of its item, and looks selected once the caller passes that item back with `active` set.
 */
import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import type {FilterRowProps} from './RenderFilterNonmotor';

/** A pill-shaped button for selecting the period that a list covers. */
export const RenderFilterSale = ({item, onPress}: FilterRowProps) => {
  // Converted to a boolean, so that an unset `active` counts as not selected, both for screen
  // readers and for the styles.
  const isActive = Boolean(item.active);
  return (
    <Touchable role="radio" aria-checked={isActive} onPress={() => onPress(item.id)}>
      <Gradient
        colors={isActive ? color.card_sale : color.btn_filter}
        style={[styles.pill, isActive && styles.selected]}
      >
        <Text style={[styles.label, isActive && {color: '#fff'}]}>{item.label}</Text>
      </Gradient>
    </Touchable>
  );
};

/**
 * The selected pill swaps its border of 1 for 1 more padding on each side, so both states have the
 * same size and selecting one doesn't move its neighbours.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: normalize(85),
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(3),
    alignItems: 'center',
    borderWidth: 1,
    borderColor: color.red_main,
    borderRadius: normalize(30),
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)',
  },
  // Padding instead of a border, as Android only draws the gradient inside the border.
  selected: {borderWidth: 0, paddingHorizontal: normalize(12) + 1, paddingVertical: normalize(3) + 1},
  label: {fontFamily: fontType.bold, fontSize: size.s20, color: color.red_main},
});
