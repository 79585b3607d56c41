import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {lifeHeaders, lifePaymentRoute} from '@/core/lib/life/lifeSale';
import {route} from '@/core/navigation/navigate';
import {fetchPaidPlan, type SavedPlan} from './savedPlans';

/**
 * Returns a function that saves a plan. If the customer has already paid for the plan, its payment screen opens
 * instead. The customer may also have paid for an earlier version of the plan, as the payment code of that version
 * stays valid. In this case, a dialog reports the payment once. The user can open the paid sale, or press the button
 * again to save the new plan, too.
 */
export function useUnlessPaid(props: ScreenProps) {
  const checkPayment = useRequest(props);
  const request = useRequest(props);

  const openPayment = (quo_num: string) => {
    const payment = lifePaymentRoute();
    return request(
      () => getLifeInformation(quo_num),
      (item) => route(payment, {flow: 'LIFE', item, header: lifeHeaders[payment]}),
    );
  };
  const showPaidPlan = (paid: SavedPlan) => {
    const {quo_num, plan} = paid;
    props.showAlreadyDone({
      title: 'ลูกค้าชำระเบี้ยแล้ว',
      text: `แผนเดิมของคุณ${plan.name} (${quo_num}) ชำระเงินแล้ว\nระบบจึงยังไม่ได้บันทึกแผนที่แก้ไข หากต้องการซื้อเพิ่ม กรุณาทำรายการอีกครั้ง`,
      destinationLabel: 'ไปที่รายการ',
      async openDestination() {
        const isOpen = await openPayment(quo_num);
        // If the sale can't be opened, the dialog opens again, as the user hasn't decided to save the new plan.
        if (!isOpen) showPaidPlan(paid);
      },
    });
  };

  return (save: () => unknown, own?: string) =>
    checkPayment(
      () => fetchPaidPlan(own),
      (paid) => {
        if (!paid) return save();
        return paid.quo_num === own ? openPayment(own) : showPaidPlan(paid);
      },
    );
}
