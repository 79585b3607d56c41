/*
 * Draws the prices of a package in one of two tables, both fed by the same optional plan. Without
 * a plan they show the same prompt to choose sex and age. With one, the covers come first as rows
 * and the total follows, so the tables differ only in frame, headings, colours and the row for the
 * pay period, which the pink one adds. No price is calculated here and no state is kept: the
 * amounts come from the plan.
 */
import {StyleSheet, View} from 'react-native';
import {Bullet} from '@/components/display/Bullet';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CardForm, ContentPinkLight, Row} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {moneyText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import type {PricedPlan} from './premium';

interface PriceTableProps {
  /** The package with its prices, or `undefined` until they are known. */
  plan?: PricedPlan;
}

/**
 * Takes the place of either table while there is no plan. Members see this pink box too, although
 * their own table is drawn in a `CardForm`.
 */
const Prompt = () => (
  <ContentPinkLight>
    <Text style={styles.prompt}>กรุณาเลือกเพศ และ อายุ เพื่อคำนวนเบี้ย</Text>
  </ContentPinkLight>
);

/**
 * Returns an array of rows without a wrapper, so the space between them comes from the parent's
 * `gap`: `table` in the pink version, `covers` in the members' one. The main cover comes first, so
 * two additional covers give three rows. `additional` has to be an array, as spreading `undefined`
 * would throw, whereas a missing cover only leaves its texts without a value to show.
 */
const Covers = ({plan: {main, additional}}: {plan: PricedPlan}) =>
  [main, ...additional].map((cover, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: covers have no ID, and their order doesn't change
    <Row key={index} justifyContent="space-between" alignItems="flex-start" style={styles.row}>
      <Bullet text={cover?.name_package} style={styles.cover} />
      <Text style={styles.amount}>{moneyText(cover?.premium)}</Text>
    </Row>
  ));

/**
 * The tint must stay last in the style array: `amount` and `bold` both set a colour, and the later
 * entry wins. `total_premium` is printed as it is in the plan, without the `moneyText` that the
 * covers' premiums go through.
 */
const Total = ({label, plan, tint}: {label: string; plan: PricedPlan; tint: string}) => (
  <Row justifyContent="space-between" alignItems="flex-start" style={styles.row}>
    <Text style={[styles.label, styles.bold]}>{label}</Text>
    <Text style={[styles.amount, styles.bold, {color: tint}]}>{plan.total_premium} บาท</Text>
  </Row>
);

/**
 * The yearly price of each cover and the total, for all users except members. Also shows the price per pay period if
 * the premium isn't paid yearly.
 */
export function PinkPricePackage({plan}: PriceTableProps) {
  if (!plan) return <Prompt />;
  // The row for the pay period needs a price per period and a period other than 'รายปี' (yearly).
  // The `!!` matters, as `0 && …` evaluates to 0, and React Native throws on a bare number outside
  // a `Text`.
  const {pay_period, total_premium_per_period} = plan;
  return (
    <ContentPinkLight style={styles.table}>
      <Covers plan={plan} />
      <SeparatorComponent width="100%" lineStyle={styles.line} />
      <Total label="ราคาเบี้ยรวมทั้งชุดแพ็คเกจ" plan={plan} tint={color.red_main} />
      {!!total_premium_per_period && pay_period !== 'รายปี' && (
        <Row justifyContent="space-between" style={styles.period}>
          <Text style={styles.periodLabel}>ราคาเบี้ยต่องวด ({pay_period})</Text>
          <Text style={styles.badge}>{moneyText(total_premium_per_period)} บาท</Text>
        </Row>
      )}
    </ContentPinkLight>
  );
}

/** The yearly price of each cover and the total. Shown to members, who can only pay yearly. */
export function MemberPricePackage({plan}: PriceTableProps) {
  if (!plan) return <Prompt />;
  // The rows are nested in a `View` with its own background, out of reach of the `gap` of `table`,
  // so `covers` sets a `gap` itself.
  return (
    <CardForm viewStyle={styles.table}>
      <Row justifyContent="space-between" style={styles.head}>
        <Text style={styles.headText}>ประกันในแพ็คเกจ</Text>
        <Text style={styles.headText}>ราคา (บาท)</Text>
      </Row>
      <View style={styles.covers}>
        <Covers plan={plan} />
      </View>
      <View style={styles.sum}>
        <Total label="ราคาทั้งหมด" plan={plan} tint={color.green} />
      </View>
    </CardForm>
  );
}

/**
 * `bold` replaces both font and colour, so it has to follow `label` or `amount` in a style array.
 * `badge` hides its overflow because iOS otherwise doesn't clip the background of a `Text` to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  prompt: {...fontStyle.Medium18, color: color.gray, textAlign: 'center'},
  table: {gap: normalize(6)},
  row: {gap: normalize(12)},
  cover: {...fontStyle.Regular18, color: color.gray},
  label: {flex: 1},
  amount: {...fontStyle.Medium18, color: color.red_main, textAlign: 'right'},
  bold: {...fontStyle.Bold20, color: color.black},
  line: {backgroundColor: '#E3BFC1'},
  period: {
    gap: normalize(8),
    marginTop: normalize(2),
    padding: normalize(8),
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
  },
  periodLabel: {...fontStyle.Bold18, flex: 1, color: color.gray},
  badge: {
    ...fontStyle.Bold20,
    paddingVertical: normalize(2),
    paddingHorizontal: normalize(10),
    borderRadius: BORDER_RADIUS,
    overflow: 'hidden',
    backgroundColor: color.red_coupon,
    color: '#fff',
  },
  head: {
    paddingVertical: normalize(6),
    paddingHorizontal: normalize(12),
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.red_solf,
  },
  headText: {...fontStyle.Bold18, color: '#fff'},
  sum: {
    paddingTop: normalize(8),
    paddingHorizontal: normalize(12),
    borderTopWidth: 1,
    borderTopColor: color.border_light,
  },
  covers: {gap: normalize(6), padding: normalize(12), borderRadius: BORDER_RADIUS, backgroundColor: color.red_light},
});
