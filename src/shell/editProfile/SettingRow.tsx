/*
 * Draws the rows of the settings card from a shared title part and shared row styles. `SettingRow`
 * adds the permission's state and an arrow, while `BankBookRow` combines the same title and row
 * style with its own button. Nothing here holds state: the caller passes the permission in and
 * handles the press.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface SettingTitleProps {
  /**
   * A finished element, not an icon name, so the caller controls its colour: `BankBookRow` tints
   * it by upload state.
   */
  glyph: ReactNode;
  title: string;
}

/** The icon and the title of a settings row. */
export const SettingTitle = ({glyph, title}: SettingTitleProps) => (
  <>
    <View style={styles.glyph}>{glyph}</View>
    <Text style={styles.title}>{title}</Text>
  </>
);

interface SettingRowProps extends SettingTitleProps {
  /**
   * Selects both the label and its colour, so the two can't disagree.
   */
  isAllowed: boolean;
  onPress: () => void;
}

/** A settings row that shows whether a permission is granted. Pressing it lets the user change the permission. */
export const SettingRow = ({isAllowed, onPress, ...title}: SettingRowProps) => (
  <Touchable onPress={onPress} style={[settingRowStyles.row, settingRowStyles.next]}>
    <SettingTitle {...title} />
    <Text style={[styles.state, {color: isAllowed ? color.green : color.red_main}]}>
      {isAllowed ? 'อนุญาตแล้ว' : 'ไม่อนุญาต'}
    </Text>
    <Glyph set="Entypo" name="chevron-thin-right" size={normalize(16)} color={color.gray} />
  </Touchable>
);

/**
 * `next` draws the line above a row that follows another one. `BankBookRow` uses `row` alone, as
 * it comes first in the card.
 */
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

/**
 * The fixed glyph width aligns the titles of all rows, and `flex: 1` on the title pushes what
 * follows it to the right edge.
 */
const styles = StyleSheet.create({
  glyph: {width: normalize(28), alignItems: 'center'},
  title: {...fontStyle.Medium16, flex: 1, color: color.black},
  state: fontStyle.Bold16,
});
