/*
 * Derives the texts that describe a motor plan and the selected car: the prices, the badge and two
 * summary lines. The functions depend only on their arguments and can be called in any order.
 */
import {isSet} from '@/core/forms/given';
import {parseBaht} from '@/core/lib/payment/figures';
import {moneyText} from '@/core/lib/text/formats';
import type {MotorCheckItem} from '@/core/records/car';
import type {MotorPlan} from '@/core/records/plan';
import {color} from '@/core/theme/color';

/** Returns the premium to show, and the premium that is struck through below it, if any. */
export function getShownPrices({data}: MotorPlan, isGovernmentOfficer: boolean): [shown: string, struck?: string] {
  const {amount_inc, amount_inc_gpf, discount_customize = 0} = data;
  // The discount may be text or missing, hence the default and `Number`. For example, 13000 less
  // 882.7 gives 12117.3.
  const price = moneyText(amount_inc - Number(discount_customize));
  // For government officers, this amount takes precedence over the undiscounted premium as the
  // struck price. If it parses to 0, the line below decides.
  if (isGovernmentOfficer && parseBaht(amount_inc_gpf)) return [price, moneyText(amount_inc_gpf)];
  return Number(discount_customize) ? [price, moneyText(amount_inc)] : [price];
}

export interface PlanBadge {
  label: string;
  tint: string;
}

const LADY_TINT = '#ff9ec9';

export const planBadge = ({recommend, lady_campaign, isSpecial}: MotorPlan): PlanBadge | undefined => {
  // `lady_campaign` alone gives no badge. It only changes the badge of a plan that is already
  // recommended or special.
  if (!isSet(recommend) && !isSet(isSpecial)) return undefined;
  if (isSet(lady_campaign)) return {label: 'Lady', tint: LADY_TINT};
  return isSet(recommend) ? {label: 'แนะนำ', tint: color.red_main} : {label: 'พิเศษ', tint: color.orange};
};

/** Returns the two lines that describe the selected car and its cover. */
export const carLines = (car: MotorCheckItem): [model: string, cover: string] => [
  [car.brand, car.series, car.subseries, car.year].join(' '),
  [
    car.idcar,
    `ประกันชั้น ${car.type}`,
    car.repair_type,
    car.camera === 'no' ? 'ไม่มีกล้อง' : 'มีกล้อง',
    car.selectprovince_car,
    car.addon === 'ไม่มี' ? 'ไม่มีต่อเติม' : car.addon,
  ]
    .filter(Boolean)
    .join(' / '),
];
