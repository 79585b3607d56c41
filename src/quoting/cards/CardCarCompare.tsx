/*
 * Shows the car being quoted, with its cover, on a card, and adds a block of premiums while a plan
 * is being customised. The texts come from `carLines`; `custom` decides whether `Premium` is
 * rendered below them. `Premium` derives the old premium from the plan's `data` and reads the new
 * one and the difference from the item.
 */
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Row} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {MotorCheckItem} from '@/core/records/car';
import type {PlanForCar} from '@/core/records/plan';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {premiumBeforeCustomizing} from '../compare/driverDiscount';
import {carLines} from './planText';

interface CustomizedPlan extends PlanForCar {
  /** The premium after the changes. */
  total_amount: number;
  /** Reduction of the premium in baht; negative if the premium has increased. */
  customizeCoverageDiscount: number;
}

/** With `custom`, the card also shows the premium of a plan that is being customised, before and after the changes. */
type CardCarCompareProps = {item: MotorCheckItem; custom?: false} | {item: CustomizedPlan; custom: true};

/** A card with the car and the cover for which prices are compared. */
export function CardCarCompare({item, custom}: CardCarCompareProps) {
  const [model, cover] = carLines(item);
  // Testing `custom` narrows `item` to `CustomizedPlan`, which `Premium` needs. This works on
  // destructured props only while neither is reassigned. Without a `brand_icon`, the texts take up
  // the logo's space.
  return (
    <CardForm cornerRadius={0}>
      <Row style={styles.row}>
        {item.brand_icon ? <ImageComponent source={{uri: item.brand_icon}} style={styles.logo} /> : null}
        <View style={styles.texts}>
          <Text style={styles.model}>{model}</Text>
          <Text style={styles.cover}>{cover}</Text>
          {custom && <Premium item={item} />}
        </View>
      </Row>
    </CardForm>
  );
}

function Premium({item}: {item: CustomizedPlan}) {
  const {data, total_amount, customizeCoverageDiscount: discount} = item;
  // The sign only selects arrow and colour; the amount is shown without it. A discount of -300
  // gives a red upward arrow with 300, and 500 a green downward arrow with 500. Zero counts as not
  // dearer, so it's green too.
  const isDearer = discount < 0;
  const tint = isDearer ? color.red_text_coupon : color.green;
  return (
    <>
      <Text style={styles.full}>{`เบี้ยเต็ม ${moneyText(premiumBeforeCustomizing(data))}`}</Text>
      <Row justifyContent="flex-start" style={styles.net}>
        <Text style={styles.model}>{`เบี้ยสุทธิ ${moneyText(total_amount)}`}</Text>
        <Text style={[styles.change, {color: tint}]}>
          {'( '}
          <Glyph set="FontAwesome" name={isDearer ? 'caret-up' : 'caret-down'} size={normalize(14)} color={tint} />
          {` ${moneyText(Math.abs(discount))} )`}
        </Text>
      </Row>
    </>
  );
}

/**
 * `flex: 1` on `texts` makes long lines wrap beside the logo. Its left border is the divider, so
 * it's also drawn when there's no logo.
 */
const styles = StyleSheet.create({
  row: {gap: normalize(12)},
  logo: {width: normalize(56), height: normalize(56)},
  texts: {
    flex: 1,
    paddingLeft: normalize(12),
    borderLeftWidth: 1,
    borderColor: '#e5e5e5',
  },
  model: {fontFamily: fontType.bold, fontSize: size.s20, color: color.black},
  cover: {fontSize: size.s16, color: color.gray},
  full: {marginTop: normalize(4), fontSize: size.s16, color: color.gray},
  net: {gap: normalize(6)},
  change: {fontFamily: fontType.medium, fontSize: size.s18},
});
