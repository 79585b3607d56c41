/*
 * Draws one seller of a ranking as a card with position, portrait, code, name and sales. The sales
 * figure takes two paths: it is parsed to a number to decide whether the goal is reached, and the
 * raw value is formatted separately for display. The resulting flag switches both the tint of the
 * card and the colour of the position, so the two highlights can't disagree.
 */
import {StyleSheet, View} from 'react-native';
import {Portrait} from '@/components/display/Portrait';
import {Row} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {parseSignedBaht} from '@/core/lib/payment/figures';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {RankingRow} from '@/core/records/ranking';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType, size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

/** Sales needed to win the campaign's prize, in baht. */
const PRIZE_GOAL = 2_000_000;

/** A seller in a ranking. Sellers who have reached the goal are highlighted. */
export const RenderRanking = memoRow(({item}: {item: RankingRow}) => {
  // `position` is the fallback for a `current_posotion` that is null, empty or 0, because the two
  // are joined with `||` below.
  const {current_posotion, position, cuscode, name, total_sale} = item;
  // Sales can arrive as numbers or strings, so they are parsed before the comparison. The goal
  // itself counts as reached: '2000000.00' is highlighted, 1999999.99 isn't.
  const hasWon = parseSignedBaht(total_sale) >= PRIZE_GOAL;
  // The tint comes first so that the other elements are drawn over it. It is absolutely positioned
  // and takes no space in the row. `styles.winner` has to follow `styles.tint` in the array, as
  // the later background colour replaces the grey one.
  return (
    <View style={styles.card}>
      <View style={[styles.tint, hasWon && styles.winner]} />
      <FitText style={[styles.position, hasWon && styles.winnerPosition]}>{current_posotion || position}</FitText>
      <View style={styles.divider} />
      <Portrait side={normalize(40)} />
      <View style={styles.seller}>
        <Row justifyContent="space-between" style={styles.head}>
          <Text numberOfLines={1} style={styles.code}>
            {cuscode}
          </Text>
          <FitText style={styles.sales}>{convertStrToFormat(total_sale, 'money')} บาท</FitText>
        </Row>
        <View style={styles.line} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
    </View>
  );
});

/**
 * `overflow: 'hidden'` clips the tint, which has no radius of its own, to the card's rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(8),
    paddingVertical: normalize(8),
    paddingHorizontal: normalize(12),
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: normalize(15),
    backgroundColor: color.bg,
    overflow: 'hidden',
  },
  // A translucent layer over the card's background, which has to be opaque to hide the page's pattern.
  tint: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(141, 141, 141, 0.20)'},
  winner: {backgroundColor: 'rgba(0, 153, 6, 0.16)'},
  position: {
    width: normalize(38),
    fontFamily: fontType.black,
    fontSize: normalize(35),
    color: '#666666',
    textAlign: 'center',
  },
  winnerPosition: {color: '#F61F59'},
  divider: {alignSelf: 'stretch', width: 1, backgroundColor: '#fff'},
  seller: {flex: 1},
  head: {gap: normalize(8)},
  code: fontStyle.Bold18,
  line: {width: '30%', height: 1, backgroundColor: '#fff'},
  name: fontStyle.Regular16,
  sales: {flexShrink: 1, maxWidth: '60%', fontFamily: fontType.bold, fontSize: size.s18},
});
