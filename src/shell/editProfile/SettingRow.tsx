import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface RowProps {
  /** A line keeps the row apart from the one above. */
  isFirst?: boolean;
  glyph: ReactNode;
  title: string;
}

/** What stands in a row of the settings, left of its state. */
export const SettingTitle = ({glyph, title}: Pick<RowProps, 'glyph' | 'title'>) => (
  <>
    <View style={styles.glyph}>{glyph}</View>
    <Text style={styles.title}>{title}</Text>
  </>
);

interface SettingRowProps extends RowProps {
  isAllowed: boolean;
  onPress: () => void;
}

/** A permission that the user has given or not, and the way to change it. */
export const SettingRow = ({isFirst, isAllowed, onPress, ...title}: SettingRowProps) => (
  <Touchable onPress={onPress} style={[settingRowStyles.row, !isFirst && settingRowStyles.next]}>
    <SettingTitle {...title} />
    <Text style={[styles.state, {color: isAllowed ? color.green : color.red_main}]}>
      {isAllowed ? 'อนุญาตแล้ว' : 'ไม่อนุญาต'}
    </Text>
    <Glyph set="Entypo" name="chevron-thin-right" size={normalize(16)} color={color.gray} />
  </Touchable>
);

export const settingRowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(8),
    minHeight: normalize(54),
    paddingHorizontal: normalize(12),
  },
  next: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.place},
});

const styles = StyleSheet.create({
  glyph: {width: normalize(28), alignItems: 'center'},
  title: {...fontStyle.Medium16, flex: 1, color: color.black},
  state: fontStyle.Bold16,
});
