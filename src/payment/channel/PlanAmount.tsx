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
  /** Called to open the list of instalment plans. */
  onPlan: (field: FormField, data: FormField['data']) => void;
}

/** The amount due now. If the customer pays by instalments, the field for the instalment plan is above it. */
export const PlanAmount = ({state, plan, due, onPlan}: PlanAmountProps) =>
  isByInstalments(state.chanel_main) ? (
    <>
      <DropdownCustom item={plan.data_plan} value={plan.install_plan} onPress={onPlan} />
      <DueAmount caption="งวดแรกที่ต้องชำระ" amount={due} />
    </>
  ) : (
    <DueAmount caption="ยอดที่ต้องชำระเงิน" amount={due} />
  );
