import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {AmountBox} from './AmountBox';
import {isByInstalments} from './finalRequest';
import type {InstallmentPlanChoice} from './instalmentChoice';

interface AmountDueProps {
  state: PaymentRecord;
  plan: InstallmentPlanChoice;
  /** Opens the plans to choose from. */
  onPlan: (field: FormField, data: FormField['data']) => void;
}

/** What is to be paid now: all of it, or the first instalment of a plan. */
export const AmountDue = ({state, plan, onPlan}: AmountDueProps) =>
  isByInstalments(state) ? (
    <>
      <DropdownCustom item={plan.data_plan} value={plan.install_plan} onPress={onPlan} />
      <AmountBox caption="งวดแรกที่ต้องชำระ" amount={plan.first_price} />
    </>
  ) : (
    <AmountBox caption="ยอดที่ต้องชำระเงิน" amount={state.amount_pay} />
  );
