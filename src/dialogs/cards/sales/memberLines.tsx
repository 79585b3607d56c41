/*
 * Provides the small lines that make up the cards of team members. `RankLine` puts a `RankBadge`
 * before the user code, and `GlyphLine` puts an icon before a text. A missing rank or text turns
 * into a dash.
 */
import {StyleSheet, View} from 'react-native';
import {Row} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {TeamMemberRow} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

export const TEAL = '#27CAAC';

/**
 * For example, 1200 members give "สมาชิกทีม 1,200 คน".
 */
export const teamSizeText = (members?: number) => `สมาชิกทีม ${moneyText(members)} คน`;

interface RankBadgeProps {
  /**
   * A rank of 0 is shown, as `??` replaces just null and undefined. The colours use `||` instead,
   * so an empty string also gives the default colour.
   */
  rank?: number | string;
  /** Background colour of the badge. */
  tint?: string;
  textColor?: string;
}

/** A badge with a user's rank. It is round, but widens if the text doesn't fit. */
export const RankBadge = ({rank, tint, textColor}: RankBadgeProps) => (
  <View style={[styles.badge, {backgroundColor: tint || TEAL}]}>
    <Text style={[styles.rank, {color: textColor || '#fff'}]}>{rank ?? '-'}</Text>
  </View>
);

/** A team member's rank and user code. The server can define the colours of the rank badge. */
export const RankLine = ({item}: {item: TeamMemberRow}) => (
  <Row justifyContent="flex-start" style={styles.row}>
    <RankBadge rank={item.rank_type} tint={item.color} textColor={item.color_font} />
    <Text numberOfLines={1} style={styles.code}>
      {item.cuscode}
    </Text>
  </Row>
);

interface GlyphLineProps {
  glyph: 'phone' | 'mail' | 'user';
  text?: string | null;
}

/**
 * An empty text becomes a dash, like a missing one.
 */
export const GlyphLine = ({glyph, text}: GlyphLineProps) => (
  <Row justifyContent="flex-start" style={styles.row}>
    <Glyph set="Feather" name={glyph} size={normalize(12)} color={color.gray} />
    <FitText minimumFontScale={0.8} style={styles.text}>
      {text || '-'}
    </FitText>
  </Row>
);

/**
 * Serves as height, minimum width and line height of the badge, with half of it as the radius. A
 * short rank thus gives a circle, a long one a pill.
 */
const SIDE = normalize(20);

const styles = StyleSheet.create({
  row: {gap: normalize(5)},
  badge: {minWidth: SIDE, height: SIDE, paddingHorizontal: normalize(4), alignItems: 'center', borderRadius: SIDE / 2},
  rank: {...fontStyle.Bold14, lineHeight: SIDE},
  code: {...fontStyle.Medium16, flex: 1, color: color.gray_input},
  text: {...fontStyle.Regular14, flex: 1, color: color.gray},
});
