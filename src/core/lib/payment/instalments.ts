import type {LeadTime} from '@/core/lib/dates/dueDates';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {Amount} from './money';

export interface InstalmentPlan {
  /** Amount groups, such as "(2,000*1)+(1,600*5) บาท": one instalment of 2,000 baht and five of 1,600. */
  label: string;
  /** The plan's code. Plans for cars have none. */
  value?: string;
  first_price: number | string;
}

export interface InstalmentPlans {
  /**
   * The first instalment of the last plan in `data_plan`, followed by the plan's amount groups:
   * `[2000, '(2,000*1)', '(1,600*5)']`. `[0, 0]` if there is no plan, and for 8 instalments of a non-motor premium.
   */
  insts: (number | string)[];
  data_plan: InstalmentPlan[];
}

interface AmountGroups {
  first_price: number | string;
  arr_price: string[];
}

/** Whether a car usage code stands for taxis. */
export const isTaxi = (usage: unknown) => String(usage) === '730';

const formatGroup = (amount: number | string, count: number) => `(${convertStrToFormat(amount, 'money')}*${count})`;
const planLabel = (groups: readonly string[]) => `${groups.join('+')} บาท`;
const equalShare = (total: number, count: number) => Math.ceil(Math.ceil(total) / count);

/**
 * The code of an instalment plan, followed by its instalments. For example, `[0.5, 1], [0.25, 2]` means one instalment
 * of 50 % of the premium and two of 25 %.
 */
type Shares = readonly [value: string, ...parts: (readonly [share: number, times: number])[]];

const transport: Shares = ['P0301', [0.5, 1], [0.25, 2]];
// The last six instalments are 10 % each. 0.09999999999999999 is the result of 0.6 / 6.
const eightTimes: Shares = ['P0108', [0.2, 2], [0.09999999999999999, 6]];
/**
 * The instalment plans, keyed by the number of instalments that the user selects. The longer the time until cover
 * starts, the more of these plans are offered. The plans for 7 instalments actually have only 6.
 */
const plansByCount: Record<number, readonly Shares[]> = {
  7: [
    ['P0106', [0.2, 1], [0.16, 5]],
    ['P0206', [0.2, 2], [0.15, 4]],
    ['P0306', [0.15, 2], [0.175, 4]],
  ],
  10: [
    ['P0110', [0.3, 1], [0.15, 1], [0.06875, 8]],
    ['P0210', [0.2, 2], [0.075, 8]],
    ['P0310', [0.15, 2], [0.0875, 8]],
  ],
};
const planCounts = new Map<unknown, number>([
  ['over', 1],
  ['over30', 2],
  ['over60', 3],
] satisfies [LeadTime, number][]);

interface Offer extends AmountGroups {
  value: string;
  label: string;
}

function createOffer(premium: number, [value, ...parts]: Shares): Offer {
  const arr_price = parts.map(([share, times]) => formatGroup(Math.ceil(share * premium), times));
  return {value, first_price: Math.ceil(parts[0][0] * premium), arr_price, label: planLabel(arr_price)};
}

function createTransportOffer(premium: number): Offer {
  const offer = createOffer(premium, transport);
  return {...offer, label: `(${offer.label})`};
}

function createEqualOffer(premium: number, count: number): Offer {
  const equal = equalParts(premium, count);
  return {value: 'P0301', ...equal, label: planLabel(equal.arr_price)};
}

/** Returns the instalment plans that are offered for a number of instalments. */
function createOffers(premium: number, count: number, leadTime?: string, flow?: string): Offer[] {
  const planCount = planCounts.get(leadTime) ?? 0;
  if (count === 8) return [createOffer(premium, eightTimes)];
  if ([3, 4, 6].includes(count)) {
    if (flow === 'TRANS') return [createTransportOffer(premium)];
    return planCount > 0 ? [createEqualOffer(premium, count)] : [];
  }
  const plans = plansByCount[count] ?? [];
  return plans.slice(0, planCount).map((shares) => createOffer(premium, shares));
}

/**
 * Returns the instalment plans for a non-motor premium. Doesn't use `_type`, `_code` and `_prb`.
 * @param leadTime the time until cover starts, as a `LeadTime`
 */
export function calInstallment(
  total: Amount,
  count: number | string,
  _type: unknown,
  _code: unknown,
  _prb: unknown,
  leadTime?: string,
  flow?: string,
): InstalmentPlans {
  const offers = createOffers(Number(total), Number(count), leadTime, flow);
  const last = Number(count) === 8 ? undefined : offers.at(-1);
  return {
    insts: last ? [last.first_price, ...last.arr_price] : [0, 0],
    data_plan: offers.map(({value, label, first_price}) => ({value, label, first_price})),
  };
}

/**
 * Code of an instalment condition, as described in `instalmentConditions.ts`. Empty until the user selects a condition
 * or the server sends one.
 */
type ConditionCode = string | null | undefined;

/** Returns the two-digit groups of a condition code, without the last one, which doesn't affect the amounts. */
const conditionGroups = (code: ConditionCode) => (code?.match(/..?/g) ?? []).slice(0, -1);

function equalParts(total: Amount, count: number | string) {
  const each = equalShare(Number(total), Number(count));
  return {first_price: each, arr_price: [formatGroup(each, Number(count))]};
}

/**
 * Returns the instalments for a car's premium. With the condition code "257502", the first instalment is 25 % of the
 * premium, and the others share 75 %. A code that starts with "00" splits the premium equally.
 * @param addition the compulsory premium. It is added to each instalment that has its own percentage. If all
 * instalments are equal, it is added to the first one, unless a card is charged online
 */
export function calAmount(
  total: Amount,
  count: number | string,
  code: ConditionCode,
  prb: string | undefined,
  addition: Amount,
  payType?: string,
): AmountGroups {
  const groups = conditionGroups(code);
  if (groups.length === 0) return {first_price: 0, arr_price: []};

  const extra = Number(addition) || 0;
  if (Number(groups[0]) === 0) {
    const equal = equalParts(total, count);
    if (prb !== 'yes' || payType?.includes('2c2p')) return equal;
    const first_price = Math.ceil(equal.first_price + extra);
    return {first_price, arr_price: [formatGroup(first_price, 1), formatGroup(equal.first_price, Number(count) - 1)]};
  }

  const amounts = groups.map((percent) => Math.ceil(Number(total) * (Number(percent) / 100)));
  const leading = amounts.slice(0, -1);
  const rest = amounts[leading.length];
  const others = Number(count) - leading.length;
  return {
    first_price: Math.ceil(amounts[0] + extra),
    arr_price: [
      ...leading.map((amount) => formatGroup(Math.ceil(amount + extra), 1)),
      formatGroup(Math.ceil(rest / others), others),
    ],
  };
}

/**
 * Returns the instalments for a taxi's premium. The condition code contains the amounts of the first instalments ("60"
 * stands for 6,000 baht), and the rest is split equally. A code that starts with "00" splits the whole premium equally.
 */
export function calAmountTaxi(total: Amount, count: number | string, code: ConditionCode): AmountGroups {
  const amounts = conditionGroups(code).map((digits) => digits.padEnd(4, '0'));
  if (amounts.length === 0) return {first_price: 0, arr_price: []};
  if (Number(amounts[0]) === 0) return equalParts(total, count);
  const leading = amounts.slice(0, -1);
  const others = Number(count) - leading.length;
  const rest = Number(total) - leading.reduce((sum, amount) => sum + Number(amount), 0);
  return {
    first_price: amounts[0],
    arr_price: [...leading.map((amount) => formatGroup(amount, 1)), formatGroup(Math.ceil(rest / others), others)],
  };
}

/**
 * Returns the instalment plan for a car's premium under a condition code. Without a code, there is no plan.
 * @param _discount not used, as callers have already deducted it from the total
 */
export function calInstallmentSpecial(
  total: Amount,
  count: number | string,
  code: ConditionCode,
  usage: string | number | undefined,
  prb: string | undefined,
  prbPremium: Amount,
  _discount: unknown,
  payType?: string,
): InstalmentPlans {
  const {first_price, arr_price} = isTaxi(usage)
    ? calAmountTaxi(total, count, code)
    : calAmount(total, count, code, prb, prbPremium, payType);
  if (arr_price.length === 0) return {insts: [0, 0], data_plan: []};
  return {insts: [first_price, ...arr_price], data_plan: [{first_price, label: planLabel(arr_price)}]};
}
