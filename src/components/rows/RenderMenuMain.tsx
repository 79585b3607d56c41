import {Image, StyleSheet, View} from 'react-native';
import {CardForm, Touchable} from '@/components/layout';
import {isTablet, normalize, verticalScale} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {MenuItem} from '@/core/types/tables';
import {Text} from '@/platform/Text';

/**
 * Minimum heights of a tile, in points. On tablets, low tiles leave part of the next row visible, which shows the user
 * that the menu scrolls.
 */
const heights = {iconAbove: isTablet ? 84 : 98, iconBeside: 66};
const FILLER_ID = 99;
const LAST_SHOWN_ID = 1000;

interface RenderMenuMainProps {
  item: MenuItem;
  index?: number;
  onPress: () => void;
  /** Called instead of `onPress` when a member presses the motor insurance tile, to refer them to a separate app. */
  b2cModel?: () => void;
  /** Makes the tile smaller, as on the home screen of agents. */
  home?: boolean;
  disabled?: boolean;
  /** Puts the icon above the label instead of next to it. */
  classicDesign?: boolean;
}

function opacityOf({type}: MenuItem, disabled: boolean) {
  if (disabled) return 0.5;
  return type === 'soon' || type === 'lock' ? 0.4 : 1;
}

/** Returns the caption that marks an item as coming soon or locked, or `undefined` for other items. */
function captionOf({type, lock_text}: MenuItem) {
  if (type === 'soon') return 'เร็วๆนี้';
  return type === 'lock' ? lock_text : undefined;
}

/** A tile in a menu with two columns. Locked and upcoming items look dimmed but can still be pressed. */
export function RenderMenuMain({
  item,
  onPress,
  b2cModel,
  home = false,
  disabled = false,
  classicDesign = true,
}: RenderMenuMainProps) {
  const cell = {flex: 1, margin: normalize(home ? 5 : 10)};
  if (item.id === FILLER_ID) return <View style={cell} />;
  if (item.id > LAST_SHOWN_ID) return <View />;

  const iconSize = normalize(home ? 35 : 45);
  const minHeight = normalize(classicDesign ? heights.iconAbove : heights.iconBeside);
  const opacity = opacityOf(item, disabled);
  const caption = captionOf(item);
  // Aligned to the top, so that the icons of a row are level, however many lines their labels have.
  const above = {justifyContent: 'flex-start', paddingTop: normalize(home || isTablet ? 8 : 14)} as const;
  const press = () => (item.b2c && sessionStore.isMember ? b2cModel?.() : onPress());

  return (
    <CardForm padding={0} viewStyle={cell}>
      <Touchable
        disabled={disabled}
        onPress={press}
        style={[styles.area, classicDesign ? above : styles.beside, {minHeight}]}
      >
        {item.icon && (
          <Image
            source={icon[item.icon]}
            style={{width: iconSize, height: classicDesign ? iconSize : verticalScale(home ? 35 : 45), opacity}}
            resizeMode="contain"
          />
        )}
        <Text isBalanced style={[styles.label, !classicDesign && styles.labelBeside, {opacity}]}>
          {item.label}
        </Text>
      </Touchable>
      <View style={styles.marks}>
        {item.isNew && (
          <Image source={icon.new_lucky} style={{width: iconSize, height: iconSize, opacity}} resizeMode="contain" />
        )}
        {caption !== undefined && <Text style={styles.caption}>{caption}</Text>}
      </View>
    </CardForm>
  );
}

const styles = StyleSheet.create({
  area: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: normalize(6), padding: normalize(8)},
  beside: {flexDirection: 'row', gap: normalize(8)},
  label: {fontFamily: fontType.black, fontSize: size.s16, color: color.gray, textAlign: 'center'},
  labelBeside: {flex: 1, textAlign: 'left'},
  // Not set on the badge and the caption themselves, as Android ignores `pointerEvents` on images and texts.
  marks: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  caption: {
    position: 'absolute',
    top: normalize(4),
    right: normalize(8),
    fontSize: size.s14,
    color: color.gray_input,
    opacity: 0.7,
  },
});
