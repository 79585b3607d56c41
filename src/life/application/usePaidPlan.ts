import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {lifeHeaders, lifePaymentScreen} from '@/core/lib/life/lifeSale';
import {route} from '@/core/navigation/navigate';
import {paidPlan, type SavedPlan} from './keepApplication';

/**
 * Looks, before a plan is saved, whether the customer has paid it. Then the press leads to its payment. Of a corrected plan
 * it may be the one before, whose code can still be paid: the user is told, and led to that sale. Who wants both plans saves
 * once more.
 */
export function usePaidPlan(props: ScreenProps) {
  const look = useRequest(props);
  const open = useRequest(props);
  const follow = (quo_num: string) => {
    const payment = lifePaymentScreen();
    return open(
      () => getLifeInformation(quo_num),
      (item) => route(payment, {flow: 'LIFE', item, header: lifeHeaders[payment]}),
    );
  };
  const tell = (paid: SavedPlan) => {
    const {quo_num, plan} = paid;
    props.showAlreadyDone({
      title: 'ลูกค้าชำระเบี้ยแล้ว',
      text: `แผนเดิมของคุณ${plan.name} (${quo_num}) ชำระเงินแล้ว\nระบบจึงยังไม่ได้บันทึกแผนที่แก้ไข หากต้องการซื้อเพิ่ม กรุณาทำรายการอีกครั้ง`,
      place: 'ไปที่รายการ',
      // Whom a failure keeps from there hasn't chosen to save the other plan as well.
      go: async () => (await follow(quo_num)) || tell(paid),
    });
  };
  return (save: () => unknown, own?: string) =>
    look(
      () => paidPlan(own),
      (paid) => {
        if (!paid) return save();
        return paid.quo_num === own ? follow(own) : tell(paid);
      },
    );
}
