import {StyleSheet, View} from 'react-native';
import {Row} from '@/components/layout';
import type {TeamMemberRow} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

export const TEAL = '#27CAAC';

/** A member's code beside the badge of their rank, which is teal where the server gives it no colours. */
export const RankLine = ({item}: {item: TeamMemberRow}) => (
  <Row justifyContent="flex-start" style={styles.row}>
    <View style={[styles.badge, {backgroundColor: item.color || TEAL}]}>
      <Text style={[styles.rank, {color: item.color_font || '#fff'}]}>{item.rank_type ?? '-'}</Text>
    </View>
    <Text numberOfLines={1} style={styles.code}>
      {item.cuscode}
    </Text>
  </Row>
);

interface GlyphLineProps {
  glyph: 'phone' | 'mail' | 'user';
  text?: string | null;
}

export const GlyphLine = ({glyph, text}: GlyphLineProps) => (
  <Row justifyContent="flex-start" style={styles.row}>
    <Glyph set="Feather" name={glyph} size={normalize(12)} color={color.gray} />
    <Text numberOfLines={1} style={styles.text}>
      {text || '-'}
    </Text>
  </Row>
);

const SIDE = normalize(18);

const styles = StyleSheet.create({
  row: {gap: normalize(5)},
  // A longer rank makes it wider.
  badge: {minWidth: SIDE, height: SIDE, paddingHorizontal: normalize(4), alignItems: 'center', borderRadius: SIDE / 2},
  rank: {...fontStyle.Bold12, lineHeight: SIDE},
  code: {...fontStyle.Medium16, flex: 1, color: color.gray_input},
  text: {...fontStyle.Regular14, flex: 1, color: color.gray},
});
