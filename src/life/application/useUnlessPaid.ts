import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {lifeHeaders, lifePaymentRoute} from '@/core/lib/life/lifeSale';
import {route} from '@/core/navigation/navigate';
import {fetchPaidPlan, type SavedPlan} from './savedPlans';

/**
 * Returns a function that saves a plan, or opens its payment screen if the customer has already paid for it. If the
 * customer has paid for an earlier plan of this user flow, the first call only opens a dialog that leads to that sale,
 * and the second call saves the new plan.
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
        // Reopens the dialog if the sale couldn't be opened, so that the user can try again.
        if (!isOpen) showPaidPlan(paid);
      },
    });
  };

  return (save: () => unknown, currentNumber?: string) =>
    checkPayment(
      () => fetchPaidPlan(currentNumber),
      (paid) => {
        if (!paid) return save();
        return paid.quo_num === currentNumber ? openPayment(currentNumber) : showPaidPlan(paid);
      },
    );
}
