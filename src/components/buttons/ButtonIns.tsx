/*
 * Renders a picture above a label as one radio option. The tile holds no selection itself: a press
 * reports its `id`, and the parent answers by passing a new `active`.
 */
import {type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ButtonInsProps<Id> {
  /**
   * Handed back unchanged on press, so one handler can serve a whole group of tiles.
   */
  id: Id;
  title?: string;
  icon?: ImageSourcePropType;
  active?: boolean;
  disabled?: boolean;
  /**
   * At the default 30%, three tiles take up 90% of the row and leave 10% for gaps.
   */
  width?: number | `${number}%`;
  touchStyle?: StyleProp<ViewStyle>;
  onPress?: (id: Id) => void;
}

/** A tile for selecting a type of cover. Dimmed unless it is selected. */
export function ButtonIns<Id>({
  id,
  title,
  icon,
  active = false,
  disabled = false,
  width = '30%',
  touchStyle,
  onPress,
}: ButtonInsProps<Id>) {
  // Shared by the picture and the label so that both dim together.
  const look = {opacity: active ? 1 : 0.4};
  return (
    <Touchable
      role="radio"
      aria-checked={active}
      disabled={disabled}
      onPress={() => onPress?.(id)}
      style={[styles.tile, {width}, touchStyle]}
    >
      <ImageComponent source={icon} style={[styles.picture, look]} />
      <Text style={[styles.label, look]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {alignItems: 'center', gap: normalize(4)},
  picture: {width: normalize(45), height: normalize(45)},
  label: {fontSize: size.s16, color: color.black, textAlign: 'center'},
});
