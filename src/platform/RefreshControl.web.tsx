import type {ReactNode} from 'react';
import {Pressable, type RefreshControlProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph} from './Glyph';
import {Spinner} from './Spinner';
import {Text} from './Text';

/** Height of the reload button above a scroll view. */
export const RELOAD_BUTTON_HEIGHT = normalize(26);

/** React Native Web passes the scroll view as `children`, and the scroll view's style as `style`. */
interface RefreshButtonProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  tintColor?: string;
}

/**
 * A reload button for browsers, where scroll views can't be pulled down. It is above the scroll view or, if there is a
 * `tintColor`, in its top right corner. It can also be pressed during a reload.
 */
export const RefreshControl = ({
  refreshing,
  onRefresh,
  tintColor,
  style,
  children,
}: Omit<RefreshControlProps, 'tintColor'> & RefreshButtonProps) => {
  const label = refreshing ? 'กำลังโหลด' : 'โหลดใหม่';
  const iconSize = normalize(tintColor ? 20 : 14);
  return (
    <View style={[styles.frame, style]}>
      {!!tintColor && children}
      <Pressable
        role="button"
        aria-label={label}
        aria-busy={refreshing}
        onPress={onRefresh}
        style={tintColor ? styles.over : styles.button}
      >
        {refreshing ? (
          <Spinner size={iconSize} color={tintColor ?? color.red_main} />
        ) : (
          <Glyph set="Feather" name="refresh-cw" size={iconSize} color={tintColor ?? color.gray} />
        )}
        {!tintColor && <Text style={styles.label}>{label}</Text>}
      </Pressable>
      {!tintColor && children}
    </View>
  );
};

const styles = StyleSheet.create({
  // The same flex settings as those of a scroll view without a refresh control.
  frame: {flexGrow: 1, flexShrink: 1},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: normalize(5),
    height: RELOAD_BUTTON_HEIGHT,
    paddingHorizontal: normalize(14),
  },
  // Places the button at the right end of the home screen's header, opposite the menu button.
  over: {position: 'absolute', top: normalize(37), right: normalize(10), padding: normalize(8), zIndex: 1},
  label: {fontFamily: fontType.medium, fontSize: size.s14, color: color.gray},
});
