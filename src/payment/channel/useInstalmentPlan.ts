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
 * The instalment plan of a payment, if it has one: the first that is offered, until the user picks another. What the
 * plans depend on takes the pick back.
 * @param payType how a card is charged
 */
export function useInstalmentPlan(state: PaymentRecord, flow?: string, payType?: string) {
  const {chanel_main, chanel, type_pay, condition_install, over_warranty, amount_pay, date_warranty} = state;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record is a new one at every draw
  const offer = useMemo(
    () => (isByInstalments(state.chanel_main) ? textInstall({...state, pay_type: payType}, flow) : noPlan),
    [chanel_main, chanel, type_pay, condition_install, over_warranty, amount_pay, date_warranty, payType, flow],
  );
  const [picked, setPicked] = useState<{offer: InstallmentPlanChoice; option: FieldOption}>();
  const plan = picked?.offer === offer ? {...offer, ...parseChosenPlan(picked.option)} : offer;
  return {
    plan,
    /** What is to be paid now. */
    due: isByInstalments(state.chanel_main) ? plan.first_price : state.amount_pay,
    pickPlan: (option: FieldOption) => setPicked({offer, option}),
  };
}
