/*
 * Draws a pressable tile that stacks the given image over its label and passes presses to the
 * caller. The label serves as both the visible text and the accessible name, so the two can't
 * differ.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';

interface ActionTileProps {
  label: string;
  /** The image above the label. */
  children: ReactNode;
  onPress: () => void;
  /**
   * Applied after the tile's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
}

/** A button with an image above a single line of text. */
export const ActionTile = ({label, children, onPress, style}: ActionTileProps) => (
  <Touchable aria-label={label} onPress={onPress} style={[styles.tile, style]}>
    {children}
    <FitText style={styles.label}>{label}</FitText>
  </Touchable>
);

/**
 * With `flex: 1`, tiles side by side in a row share its width equally.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: normalize(4),
    paddingHorizontal: normalize(6),
    borderRadius: BORDER_RADIUS,
  },
  label: {...fontStyle.Bold14, color: color.gray_input, textAlign: 'center'},
});
