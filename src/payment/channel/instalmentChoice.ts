import {roundToSatang} from '@/core/lib/payment/figures';
import {calInstallment, calInstallmentSpecial, type InstalmentPlan, isTaxi} from '@/core/lib/payment/instalments';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {removeChar} from '@/core/lib/text/text';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption, FormField} from '@/core/types/form';

/** An instalment plan, as it is shown and sent to the server. */
export interface ChosenPlan {
  install_plan: string;
  /** Code of the plan. Empty for motor plans, which have none. */
  install_plan_value: string;
  /** Amount of the first instalment. */
  first_price: number | string;
  /** Groups of equal instalments, such as "2,000*1" for one instalment of 2,000 baht. */
  arr_price: string[];
}

/** The available instalment plans (`data_plan`), and the selected one, which is the first by default. */
export interface InstallmentPlanChoice extends ChosenPlan {
  data_plan: FormField;
  /** Description of the last available plan, even if another one is selected. */
  str: string;
}

/** A payment. `pay_type` is "2c2p" if a card is charged on the online payment page. */
type PlannedPayment = PaymentRecord & {pay_type?: string};

interface Plans {
  plans: InstalmentPlan[];
  str: string;
}

const parseAmount = (value: unknown) => Number(convertFormatToStr(value));

/** Converts an option of the plan field to an instalment plan. */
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

/**
 * Returns the instalment plan for a life premium that is paid several times a year: the one that was selected together
 * with the cover.
 */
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
 * Returns the instalment plan for a motor premium or a yearly life premium. Compulsory cover isn't split into
 * instalments, except for taxis and online card payments.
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
 * Returns the instalment plans for a payment.
 * @param flow line of business; motor if missing
 */
export function textInstall(record: PlannedPayment, flow?: string): InstallmentPlanChoice {
  const isYearly = record.pay_period === 'รายปี';
  let found: Plans;
  if (!flow || (flow === 'LIFE' && isYearly)) found = motorPlans(record);
  else found = flow === 'LIFE' ? lifePlans(record) : nonMotorPlans(record, flow);

  const {plans, str} = found;
  return {data_plan: {...record.data_plan, data: plans as FieldOption[]}, ...parseChosenPlan(plans[0] ?? {}), str};
}
