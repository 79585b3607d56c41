/*
 * Draws a pressable tile with a picture and a title. The tile shares a container with the area
 * that takes the presses while it is disabled. The title and the frame styles are exported, so
 * that other tiles can have the same look.
 */
import {Image, StyleSheet, View} from 'react-native';
import {DisabledButtonArea} from '@/components/buttons/NextButton';
import {type OnPress, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ActionTileProps {
  title: string;
  /**
   * The number that React Native assigns to a bundled image, so a web address doesn't fit here.
   */
  picture: number;
  onPress: OnPress;
  /**
   * Also fades the tile. Without `showMissing`, no extra press area is added.
   */
  disabled?: boolean;
  /** Called when the user presses the disabled tile, to show which answer is missing. */
  showMissing?: () => void;
  /**
   * Colours the border. The frame otherwise has a transparent border of the same width, so the
   * tile keeps its size.
   */
  isOutlined?: boolean;
}

/** A button for one of several possible next steps. */
export const ActionTile = ({
  title,
  picture,
  onPress,
  disabled = false,
  showMissing,
  isOutlined = false,
}: ActionTileProps) => (
  <View style={styles.place}>
    <Touchable
      disabled={disabled}
      onPress={onPress}
      style={[tileStyles.frame, isOutlined && styles.outlined, disabled && styles.disabled]}
    >
      <Image source={picture} style={styles.picture} resizeMode="contain" />
      <TileTitle title={title} />
    </Touchable>
    {disabled && showMissing && <DisabledButtonArea onPress={showMissing} />}
  </View>
);

export const TileTitle = ({title, tint = color.gray_input}: {title: string; tint?: string}) => (
  <Text style={[styles.title, {color: tint}]}>{title}</Text>
);

export const tileStyles = StyleSheet.create({
  row: {gap: normalize(10)},
  frame: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(4),
    minHeight: normalize(84),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
  filling: {flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: normalize(4)},
});

/**
 * `outlined` takes effect because it follows the frame in the style list and overrides its border
 * colour.
 */
const styles = StyleSheet.create({
  place: {flex: 1},
  outlined: {borderColor: color.red_solf},
  disabled: {opacity: 0.6},
  picture: {width: normalize(36), height: normalize(36)},
  title: {...fontStyle.Medium18, textAlign: 'center'},
});
