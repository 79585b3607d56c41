import {useNavigation} from '@react-navigation/native';
import {openPaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {usePersistentSocketEvents} from '@/components/screen/useSocketEvents';
import {openWarnings} from '@/core/alert/dropDownHolder';
import type {OwnWay, PaymentDetail, PaymentRecord, PaymentSocketEvent} from '@/core/records/payment';
import {begunJob} from '@/core/session/begunJob';
import type {OpenRecord} from '@/core/types/records';
import {askPlan, PAID_ALREADY, paidStateOf} from '../askPlan';
import {isCardAsked, noticedPayments} from '../noticedPayment';

interface OpenSale {
  item: OpenRecord;
  flow?: string;
  /** Loads the quotation anew: what the customer has paid for takes the place of what is chosen. */
  reopen(): void;
}

const isPaid = (plan?: PaymentDetail) => paidStateOf(plan?.status) === 'Paid!';

/**
 * Hears that the customer pays, by a QR code or on a page that was opened before, while no part is in view that takes the
 * money and hears it itself.
 */
export function usePaidMeanwhile(newest: () => PaymentRecord, {item, flow, reopen}: OpenSale) {
  const navigation = useNavigation();
  const look = useRequest();
  const take = (plan: PaymentDetail) => {
    if (!isPaid(plan)) return;
    reopen();
    openWarnings([PAID_ALREADY]);
  };
  const hear = (way: OwnWay) => async (event?: PaymentSocketEvent) => {
    const {quo_num, isPay, confirmPayment} = newest();
    const isHeard = isPay === 'Paid!' || ((isPay || confirmPayment) && navigation.isFocused());
    if ((event?.quo_num && event.quo_num !== quo_num) || isHeard) return;
    const keep = () => noticedPayments.keep(quo_num, {way, asked: begunJob(quo_num).payment.asked[way]});
    if (event?.quo_num) await keep();
    const ask = async () => {
      const plan = await askPlan(quo_num, flow, item.type_insure);
      const isOwn = !event?.quo_num && isCardAsked(way, quo_num) && isPaid(plan.result);
      if (isOwn && !(await noticedPayments.read(quo_num))) await keep();
      return plan;
    };
    await look(ask, take, {refusedMessage: '', failedMessage: ''});
  };
  usePersistentSocketEvents({ThaiQRnotification: hear('qr'), CreditCardSuccess: hear('card')}, openPaymentSocket);
}
