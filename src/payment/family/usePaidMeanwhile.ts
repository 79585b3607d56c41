import {useNavigation} from '@react-navigation/native';
import {openPaymentNotices} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {useLastingSocketEvents} from '@/components/screen/useSocketEvents';
import {openWarnings} from '@/core/alert/dropDownHolder';
import type {OwnWay, PaymentRecord, PaymentSocketEvent} from '@/core/records/payment';
import {begunJob} from '@/core/session/begunJob';
import type {OpenRecord} from '@/core/types/records';
import {askPlan, PAID_ALREADY, paidStateOf} from '../askPlan';
import {noticedPayments, paymentNotices} from '../noticedPayment';

interface OpenSale {
  item: OpenRecord;
  flow?: string;
  /** Loads the quotation anew: what the customer has paid for takes the place of what is chosen. */
  reopen(): void;
}

/**
 * Hears that the customer pays, by a QR code or on a page that was opened before, while no part is in view that takes the
 * money and hears it itself.
 */
export function usePaidMeanwhile(newest: () => PaymentRecord, {item, flow, reopen}: OpenSale) {
  const navigation = useNavigation();
  const look = useRequest();
  const take = ({status}: {status?: string}) => {
    if (paidStateOf(status) !== 'Paid!') return;
    reopen();
    openWarnings([PAID_ALREADY]);
  };
  const hear = (way: OwnWay) => async (event?: PaymentSocketEvent) => {
    const {quo_num, isPay, confirmPayment} = newest();
    const isHeard = isPay === 'Paid!' || ((isPay || confirmPayment) && navigation.isFocused());
    if (event?.quo_num !== quo_num || isHeard) return;
    await noticedPayments.keep(quo_num, {way, asked: begunJob(quo_num).payment.asked[way]});
    await look(() => askPlan(quo_num, flow, item.type_insure), take, {refused: '', failed: ''});
  };
  const handlers = Object.fromEntries([...paymentNotices].map(([name, way]) => [name, hear(way)]));
  useLastingSocketEvents(handlers, openPaymentNotices);
}
