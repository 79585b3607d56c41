/*
 * Shows the current page number between two `Pill` buttons that ask the parent for the
 * neighbouring page. The parent owns `page` and must pass the new value back, or the number stays
 * the same.
 */
import {StyleSheet} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface ButtonPageProps {
  /**
   * Counted from 1: on page 1 of 5, the back button is disabled and the forward button requests
   * page 2.
   */
  page: number;
  /**
   * With 0, for instance before the page count is known, both buttons are disabled on page 1.
   */
  maxPage: number;
  onChangePage: (page: number) => void;
}

interface PillProps {
  label: string;
  glyph: GlyphName<'Entypo'>;
  /**
   * Blocks the press as well as dimming the pill, which keeps requests within 1 and `maxPage`.
   */
  disabled: boolean;
  onPress: () => void;
}

const Pill = ({label, glyph, disabled, onPress}: PillProps) => (
  <Touchable
    disabled={disabled}
    onPress={onPress}
    aria-label={label}
    style={[styles.pill, disabled && styles.disabled]}
  >
    <Glyph set="Entypo" name={glyph} size={normalize(20)} color="#fff" />
  </Touchable>
);

/** Buttons for the previous and the next page of a document. */
export const ButtonPage = ({page, maxPage, onChangePage}: ButtonPageProps) => (
  <Row style={styles.row}>
    <Pill label="หน้าก่อนหน้า" glyph="chevron-thin-left" disabled={page <= 1} onPress={() => onChangePage(page - 1)} />
    <Text style={styles.page}>{page}</Text>
    <Pill
      label="หน้าถัดไป"
      glyph="chevron-thin-right"
      disabled={page >= maxPage}
      onPress={() => onChangePage(page + 1)}
    />
  </Row>
);

const styles = StyleSheet.create({
  row: {gap: normalize(16)},
  pill: {
    paddingHorizontal: normalize(20),
    alignItems: 'center',
    borderRadius: normalize(20),
    backgroundColor: color.red_solf,
  },
  disabled: {opacity: 0.4},
  page: {
    minWidth: normalize(28),
    fontFamily: fontType.bold,
    fontSize: size.s22,
    color: color.gray,
    textAlign: 'center',
  },
});
