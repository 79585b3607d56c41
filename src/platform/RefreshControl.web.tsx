import type {ReactNode} from 'react';
import {
  ActivityIndicator,
  Pressable,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph} from './Glyph';
import {Text} from './Text';

/** What the list gives besides, when it places itself inside. */
interface Surroundings {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A browser's list can't be pulled down, so a button above it reloads. */
export const RefreshControl = ({refreshing, onRefresh, style, children}: RefreshControlProps & Surroundings) => (
  <View style={[styles.frame, style]}>
    <Pressable role="button" disabled={refreshing} aria-busy={refreshing} onPress={onRefresh} style={styles.button}>
      {refreshing ? (
        <ActivityIndicator size={normalize(14)} color={color.red_main} />
      ) : (
        <Glyph set="Feather" name="refresh-cw" size={normalize(14)} color={color.gray} />
      )}
      <Text style={styles.label}>{refreshing ? 'กำลังโหลด' : 'โหลดใหม่'}</Text>
    </Pressable>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // As a list lies in its place by itself.
  frame: {flexGrow: 1, flexShrink: 1},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: normalize(5),
    paddingVertical: normalize(4),
    paddingHorizontal: normalize(12),
  },
  label: {fontFamily: fontType.medium, fontSize: size.s14, color: color.gray},
});
