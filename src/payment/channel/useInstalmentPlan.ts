import {useMemo, useState} from 'react';
import {isByInstalments} from '@/core/lib/payment/channels';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption} from '@/core/types/form';
import {type InstallmentPlanChoice, parseChosenPlan, textInstall} from './instalmentChoice';

const noPlan: InstallmentPlanChoice = {
  data_plan: {},
  install_plan: '',
  install_plan_value: '',
  first_price: '',
  arr_price: [],
  str: '',
};

/**
 * Returns the instalment plan for a payment: the first available plan, until the user selects another one. The
 * selection is reset when a value that the plans depend on changes.
 * @param payType who charges a card: `BY_BROKER` or `ONLINE`
 */
export function useInstalmentPlan(state: PaymentRecord, flow?: string, payType?: string) {
  const {chanel_main, chanel, type_pay, condition_install, over_warranty, amount_pay, date_warranty} = state;
  // biome-ignore lint/correctness/useExhaustiveDependencies: `state` also changes when the plans stay the same
  const offer = useMemo(
    () => (isByInstalments(state.chanel_main) ? textInstall({...state, pay_type: payType}, flow) : noPlan),
    [chanel_main, chanel, type_pay, condition_install, over_warranty, amount_pay, date_warranty, payType, flow],
  );
  const [picked, setPicked] = useState<{offer: InstallmentPlanChoice; option: FieldOption}>();
  const plan = picked?.offer === offer ? {...offer, ...parseChosenPlan(picked.option)} : offer;
  return {
    plan,
    /** The first instalment, or the full amount if there are no instalments. */
    due: isByInstalments(state.chanel_main) ? plan.first_price : state.amount_pay,
    pickPlan: (option: FieldOption) => setPicked({offer, option}),
  };
}
