/*
 * Shows one insurer's plan as a card: logo and name, key figures, special offer, price with
 * buttons, and a part with the cover that folds out. The flow steers most of it: "AUTO" sets the
 * key figures side by side and uses a fixed cover table, while other flows stack the figures and
 * get their covers from `planCoverRows`. Row tables hold captions and field names; `withValue`
 * joins them with the plan's data just before drawing. The percentage and the deducted amounts
 * come from separate fields and are shown independently of each other.
 */
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LabelCols} from '@/components/inputs/LabelCol';
import {CardForm, Row, Touchable} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {content_cover_plan} from '@/constants/motor/motorCover';
import {getAccPrice, planCoverRows} from '@/core/lib/jobs/nonMotorRows';
import {parseBaht} from '@/core/lib/payment/figures';
import {withValue} from '@/core/lib/text/displayText';
import {bahtText, moneyText} from '@/core/lib/text/formats';
import type {NonMotorPlan} from '@/core/records/nonMotor';
import type {MotorPlan} from '@/core/records/plan';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {DisplayGroup, DisplayRow} from '@/core/types/tables';
import {FoldBody} from '@/dialogs/cards/frame/FoldBody';
import {FoldToggle} from '@/dialogs/cards/frame/FoldToggle';
import {useFold} from '@/dialogs/cards/frame/useFold';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface AccorPriceAutoProps {
  item: MotorPlan | NonMotorPlan;
  /**
   * "AUTO" stands for motor plans. Any other value is passed on to the lookups of key figures and
   * covers.
   */
  flow: string;
  /** `[0]` if the cover details start expanded. By default, they start collapsed. */
  value?: readonly number[];
  /** Called with "cart" to save the plan for later, or without a type to buy the plan now. */
  onPress(item: MotorPlan | NonMotorPlan, type?: 'cart'): void;
}

/**
 * Null and undefined count as 0 and so as numeric. Text with a thousands separator isn't: 500000
 * passes, "500,000" and "ไม่มี" don't and are shown as written.
 */
const isNumeric = (value: unknown) => !Number.isNaN(Number(value ?? 0));

/** Returns what a plan covers, grouped under headings. */
function getCoverGroups(flow: string, plan: AccorPriceAutoProps['item']['data']): readonly DisplayGroup[] {
  // Builds new group objects instead of writing values into the shared table, which every motor
  // card reads.
  if (flow === 'AUTO')
    return content_cover_plan.map((group) => ({
      ...group,
      data_item: group.data_item.map((row) => withValue(row, plan)),
    }));
  // An empty list, rather than a group without rows, is what makes the card leave out its toggle.
  const covers = planCoverRows(flow, plan);
  return covers.length ? [{title: 'ข้อมูลความคุ้มครอง', data_item: covers}] : [];
}

/** The price with its discount, and buttons to save the plan for later or to buy it. */
function Price({item, onPress}: Pick<AccorPriceAutoProps, 'item' | 'onPress'>) {
  // The whole `item`, not just its data, goes back to `onPress`, so the caller also gets the
  // insurer.
  const {company_name, data} = item;
  // Two separate deductions, added up. A missing one counts as 0: "1,300.00" without `dis_prb`
  // gives 1,300, and a price of "10,000.00" is then shown as 8,700. The struck-out full price
  // appears only if this sum is above 0.
  const discount = parseBaht(data.discount) + parseBaht(data.dis_prb);
  return (
    <Row style={styles.prices}>
      <View style={styles.price}>
        <Text style={styles.detail}>ราคาพิเศษ</Text>
        <Text style={styles.special}>{bahtText(parseBaht(data.amount_inc) - discount)}</Text>
        {discount > 0 && (
          <Text style={styles.detail}>
            {'จาก '}
            <Text style={styles.full}>{moneyText(data.amount_inc)}</Text>
            {' บาท'}
          </Text>
        )}
      </View>
      <Touchable aria-label={`เก็บแผนของ ${company_name} ไว้ก่อน`} onPress={() => onPress(item, 'cart')}>
        <Glyph set="Ionicons" name="cart-outline" size={normalize(35)} color={color.orange} />
      </Touchable>
      <Touchable aria-label={`ซื้อเลย ${company_name}`} onPress={() => onPress(item)} style={styles.buy}>
        <Text style={styles.buyText}>ซื้อเลย</Text>
      </Touchable>
    </Row>
  );
}

/** A key figure of a plan, with its caption below (`isColumn`) or to the left. */
function Headline({row: {label, value, igUnit}, isColumn}: {row: DisplayRow; isColumn: boolean}) {
  // Decides both the font and the formatting: amounts are large and grouped, words are smaller and
  // left unchanged.
  const isAmount = isNumeric(value);
  const text = (
    <Text style={isAmount ? styles.figure : styles.words}>{isAmount ? moneyText(value) : String(value)}</Text>
  );
  // In a column, the row's `igUnit` decides about the unit, whatever the value is. In the line
  // layout, the kind of value decides.
  if (isColumn)
    return (
      <View style={styles.column}>
        {text}
        {!igUnit && <Text style={styles.unit}>บาท</Text>}
        <Text style={styles.caption}>{label}</Text>
      </View>
    );
  // Value and unit are nested in one text limited to a single line, so a long value is cut off
  // instead of wrapping away from its caption. 2000 reads "2,000  บาท", and "ไม่มี" gets no unit.
  return (
    <Row justifyContent="space-between" style={styles.line}>
      <Text style={styles.caption}>{label}</Text>
      <Text numberOfLines={1} style={styles.lineValue}>
        {text}
        {isAmount && <Text style={styles.unit}>{'  บาท'}</Text>}
      </Text>
    </Row>
  );
}

/** Card with an insurer's plan, which members can buy or save for later. */
export const AccorPriceAuto = memoRow(({item, flow, value = [], onPress}: AccorPriceAutoProps) => {
  // A list without 0 starts collapsed too, such as the `[1]` used in the tests.
  const fold = useFold(value);
  const {company_name, logo_path, company_logo, data} = item;
  const isMotor = flow === 'AUTO';
  // Missing or non-numeric input gives NaN, which `|| 0` turns into 0. That hides both the badge
  // in the head and the special offer, so "NaN%" can't appear.
  const percent = Number(data.com_sp) || 0;
  // Needed even while the card is collapsed, because its length decides whether there is a toggle
  // at all.
  const covers = getCoverGroups(flow, data);
  // A flow may have no key figures, in which case the lookup gives nothing and the list is empty.
  // `ref` is the key, so it must be unique within a flow's rows.
  const heads = (getAccPrice(flow) ?? []).map((row) => (
    <Headline key={row.ref} row={withValue(row, data)} isColumn={isMotor} />
  ));

  // `company_logo` steps in when `logo_path` is missing or empty. The two extra details are
  // optional: empty ones are filtered out, and the text itself serves as the key. The toggle and
  // the body share the same `fold`, which is how a press on one opens the other.
  return (
    <CardForm index={1}>
      <Row style={styles.head}>
        <ImageComponent source={{uri: logo_path || company_logo}} style={styles.logo} />
        <View style={styles.insurer}>
          <Text style={styles.name}>{company_name}</Text>
          <Text style={styles.code}>{data.coverage_id}</Text>
        </View>
        {percent > 0 && (
          <View>
            <Text style={styles.discountCaption}>ส่วนลด</Text>
            <Text style={styles.discount}>{`${percent}%`}</Text>
          </View>
        )}
      </Row>
      <View style={styles.rule} />
      {isMotor ? <Row alignItems="flex-start">{heads}</Row> : heads}

      {percent > 0 && (
        <View style={styles.offer}>
          <Text style={styles.offerTitle}>ข้อเสนอพิเศษ</Text>
          <Text style={styles.detail}>{`  - รับส่วนลด ${percent}% จากราคาเต็ม`}</Text>
        </View>
      )}
      {[item.more_detail1, item.more_detail2].filter(Boolean).map((detail) => (
        <Text key={detail} style={styles.detail}>
          {`- ${detail}`}
        </Text>
      ))}

      <Price item={item} onPress={onPress} />

      {covers.length > 0 && <FoldToggle fold={fold} tint={color.primary} />}
      <FoldBody fold={fold}>
        {covers.map(({title, data_item}) => (
          <View key={title} style={styles.group}>
            <Text style={styles.groupTitle}>{title}</Text>
            <LabelCols rows={data_item} />
          </View>
        ))}
      </FoldBody>
    </CardForm>
  );
});

/**
 * `code` needs `overflow: 'hidden'`, as iOS otherwise paints the background of a text beyond its
 * rounded corners. `insurer` aligns its children to the start so that this badge is only as wide
 * as its text.
 */
const styles = StyleSheet.create({
  head: {gap: normalize(10)},
  logo: {width: normalize(50), height: normalize(50), borderRadius: normalize(8)},
  insurer: {flex: 1, alignItems: 'flex-start', gap: normalize(2)},
  name: {fontFamily: fontType.bold, fontSize: size.s22, color: color.black},
  code: {
    paddingHorizontal: normalize(8),
    borderRadius: normalize(4),
    overflow: 'hidden',
    backgroundColor: color.green,
    fontFamily: fontType.bold,
    fontSize: size.s16,
    color: '#fff',
  },
  discountCaption: {fontSize: size.s16, color: color.gray, textAlign: 'right'},
  discount: {fontFamily: fontType.bold, fontSize: size.s24, color: color.red_main, textAlign: 'right'},
  rule: {height: 1, marginVertical: normalize(10), backgroundColor: '#eee'},
  column: {flex: 1, alignItems: 'center'},
  line: {marginBottom: normalize(4), gap: normalize(12)},
  lineValue: {flex: 1, textAlign: 'right'},
  caption: {fontSize: size.s16, color: color.primary, textAlign: 'center'},
  figure: {fontFamily: fontType.bold, fontSize: size.s20, color: color.black},
  words: {fontFamily: fontType.medium, fontSize: size.s16, color: color.black},
  unit: {fontSize: size.s16, color: color.gray},
  offer: {
    marginVertical: normalize(10),
    paddingHorizontal: normalize(10),
    paddingVertical: normalize(6),
    borderRadius: normalize(6),
    backgroundColor: '#EAF8EC',
  },
  offerTitle: {fontFamily: fontType.bold, fontSize: size.s18, color: color.green},
  detail: {fontSize: size.s16, color: color.gray_input},
  prices: {gap: normalize(10), marginTop: normalize(8)},
  price: {flex: 1},
  special: {fontFamily: fontType.bold, fontSize: size.s28, color: color.red_main},
  full: {textDecorationLine: 'line-through'},
  buy: {paddingHorizontal: normalize(18), borderRadius: normalize(8), backgroundColor: color.orange},
  buyText: {fontFamily: fontType.bold, fontSize: size.s20, color: '#fff'},
  group: {marginTop: normalize(8)},
  groupTitle: {marginBottom: normalize(6), fontFamily: fontType.bold, fontSize: size.s20, color: color.red_main},
});
