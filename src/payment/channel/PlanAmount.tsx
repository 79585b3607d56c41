import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import {isByInstalments} from '@/core/lib/payment/channels';
import type {MoneyValue, PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {DueAmount} from './DueAmount';
import type {InstallmentPlanChoice} from './instalmentChoice';

interface PlanAmountProps {
  state: PaymentRecord;
  plan: InstallmentPlanChoice;
  due?: MoneyValue;
  /** Opens the plans to choose from. */
  onPlan: (field: FormField, data: FormField['data']) => void;
}

/** What is to be paid now: all of it, or the first instalment of a plan. */
export const PlanAmount = ({state, plan, due, onPlan}: PlanAmountProps) =>
  isByInstalments(state.chanel_main) ? (
    <>
      <DropdownCustom item={plan.data_plan} value={plan.install_plan} onPress={onPlan} />
      <DueAmount caption="งวดแรกที่ต้องชำระ" amount={due} />
    </>
  ) : (
    <DueAmount caption="ยอดที่ต้องชำระเงิน" amount={due} />
  );
