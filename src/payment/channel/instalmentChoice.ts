import {roundToSatang} from '@/core/lib/payment/figures';
import {calInstallment, calInstallmentSpecial, type InstalmentPlan, isTaxi} from '@/core/lib/payment/instalments';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {removeChar} from '@/core/lib/text/text';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption, FormField} from '@/core/types/form';

/** One instalment plan, as the payment parts show and send it. */
export interface ChosenPlan {
  install_plan: string;
  /** Plans for cars have no code. */
  install_plan_value: string;
  /** The first instalment. */
  first_price: number | string;
  /** Amount groups, such as "2,000*1". */
  arr_price: string[];
}

/** The plans for a payment, and the one that shows first. */
export interface InstallmentPlanChoice extends ChosenPlan {
  data_plan: FormField;
  /** The text of the plan. Of several it is the last one's. */
  str: string;
}

/** A payment, with "kuv" or "2c2p" for who charges the card when there is one. */
type PlannedPayment = PaymentRecord & {pay_type?: string};

interface Plans {
  plans: InstalmentPlan[];
  str: string;
}

const parseAmount = (value: unknown) => Number(convertFormatToStr(value));

/** What a payment part takes over when the user picks a plan. */
export const parseChosenPlan = ({label = '', value, first_price = ''}: FieldOption): ChosenPlan => ({
  install_plan: label,
  install_plan_value: String(value ?? ''),
  first_price,
  arr_price: removeChar(label),
});

const withDescription = (plans: InstalmentPlan[]): Plans => ({
  plans,
  str: removeChar(plans.at(-1)?.label ?? '')
    .map((group) => `(${group})`)
    .join('+'),
});

/** A life premium that is paid several times a year has one plan: the period that was chosen with the cover. */
function lifePlans({dropdown}: PaymentRecord): Plans {
  const plan: InstalmentPlan = dropdown ?? {label: '', value: '', first_price: ''};
  return {plans: [plan], str: (plan.label ?? '').replace('บาท', '').trimEnd()};
}

function nonMotorPlans(record: PaymentRecord, flow: string): Plans {
  const {amount_pay, type_pay, type, no_car, prb, over_warranty} = record;
  const total = parseAmount(amount_pay);
  if (!total) return withDescription([]);
  return withDescription(calInstallment(total, type_pay ?? 0, type, no_car, prb, over_warranty, flow).data_plan);
}

/**
 * The instalments add up to the amount that the screen shows. Compulsory cover is paid with the first one, but a taxi,
 * and a card online, spread all of it.
 */
function motorPlans(record: PlannedPayment): Plans {
  const {amount_pay, type_pay, condition_install, no_car, prb, priceprb, discount, pay_type} = record;
  const spreadsAll = isTaxi(no_car) || pay_type?.includes('2c2p');
  const compulsory = prb === 'yes' && !spreadsAll ? parseAmount(priceprb) : 0;
  const total = roundToSatang(parseAmount(amount_pay) - compulsory);
  if (total <= 0) return withDescription([]);
  return withDescription(
    calInstallmentSpecial(total, type_pay ?? 0, condition_install, no_car, prb, compulsory, discount, pay_type ?? '')
      .data_plan,
  );
}

/**
 * The instalment plans for a payment.
 * @param flow line of insurance; motor when missing
 */
export function textInstall(record: PlannedPayment, flow?: string): InstallmentPlanChoice {
  const isYearly = record.pay_period === 'รายปี';
  let found: Plans;
  if (!flow || (flow === 'LIFE' && isYearly)) found = motorPlans(record);
  else found = flow === 'LIFE' ? lifePlans(record) : nonMotorPlans(record, flow);

  const {plans, str} = found;
  return {data_plan: {...record.data_plan, data: plans as FieldOption[]}, ...parseChosenPlan(plans[0] ?? {}), str};
}
