/*
 * Lays out one motor plan as a row of figures inside `PlanFrame`. The prices come from
 * `getShownPrices` and the badge from `planBadge`, so the row itself does no arithmetic and keeps
 * no state. Presses go back to the parent through the handlers in the props. Optional parts, such
 * as the struck-through price, the deductible and the discount link, are left out if the plan has
 * no value for them.
 */
import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {isSet} from '@/core/forms/given';
import {moneyText} from '@/core/lib/text/formats';
import type {MotorPlan} from '@/core/records/plan';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {hasAmount} from '@/dialogs/cards/frame/rowTexts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {Figure, PlanFrame} from './PlanFrame';
import {getShownPrices, planBadge} from './planText';

interface PlanRowProps {
  item: MotorPlan;
  isGovernmentOfficer: boolean;
  /**
   * Gets no argument, so the parent has to know which plan the row stands for. The two handlers
   * below receive the plan.
   */
  onPress: () => void;
  onPressDiscount: (plan: MotorPlan) => void;
  onPressCover: (plan: MotorPlan) => void;
}

/** An insurer's motor plan in the price list. */
export const PlanRow = memoRow((props: PlanRowProps) => {
  const {item, isGovernmentOfficer, onPress, onPressDiscount, onPressCover} = props;
  const {company_name, select, recommend, data} = item;
  // Undefined for a plan without a badge. The outline takes the badge's tint only if the plan is
  // recommended, so a plan that is merely special has a badge but no outline.
  const badge = planBadge(item);
  // With an `amount_inc` of 10000 and a `discount_customize` of 500, `shown` is the text for 9500
  // and `struck` the one for 10000. Without a second price, `struck` is undefined and its line
  // isn't rendered.
  const [shown, struck] = getShownPrices(item, isGovernmentOfficer);
  // The amount can be text such as '0.00', which is truthy, so testing `data.deduct` directly
  // would show a deductible of zero.
  const hasDeductible = hasAmount(data.deduct);

  return (
    <PlanFrame
      company={company_name}
      logo={item.logo_path}
      commission={Number(data.com_sp) ? data.text_com : ''}
      tint={data.color_com}
      badge={badge}
      outline={isSet(recommend) ? badge?.tint : undefined}
      isChosen={select}
      price={shown}
      onPress={onPress}
      onPressCover={() => onPressCover(item)}
      links={
        (isSet(item.customize_kpi) || isSet(item.customize_thanachart)) && (
          <Touchable
            aria-label={`กดรับส่วนลด ${company_name}`}
            onPress={() => onPressDiscount(item)}
            style={styles.discount}
          >
            <Glyph set="Ionicons" name="document-text-outline" size={size.s16} color="#fff" />
            <Text style={styles.discountText}>กดรับส่วนลด</Text>
          </Touchable>
        )
      }
    >
      <Figure label={`ราคาเบี้ย${isGovernmentOfficer ? ' กบข.' : ''}`} value={`${shown} บาท`} isPrice />
      {struck && <Text style={styles.struck}>{struck}</Text>}
      <Figure label="ทุนประกัน" value={moneyText(data.assured_insurance_capital1)} />
      {hasDeductible && <Figure label="ค่าเสียหายส่วนแรก" value={moneyText(data.deduct)} />}
      {data.condition ? (
        <Text numberOfLines={1} style={styles.condition}>
          {data.condition}
        </Text>
      ) : null}
      {item.warning ? (
        <Text numberOfLines={1} style={[styles.condition, {color: color.red_main}]}>
          {item.warning}
        </Text>
      ) : null}
    </PlanFrame>
  );
});

const styles = StyleSheet.create({
  struck: {fontSize: size.s16, color: color.gray_2, textAlign: 'right', textDecorationLine: 'line-through'},
  condition: {fontSize: size.s16, color: color.gray_2, textAlign: 'center'},
  discount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(2),
    paddingVertical: normalize(4),
    paddingHorizontal: normalize(4),
    borderRadius: normalize(6),
    backgroundColor: color.green,
  },
  discountText: {fontFamily: fontType.bold, fontSize: size.s16, color: '#fff'},
});
