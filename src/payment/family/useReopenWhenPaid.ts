import {useNavigation} from '@react-navigation/native';
import {useOnNotification} from '@/components/screen/useOnNotification';
import {openPaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {usePersistentSocketEvents} from '@/components/screen/useSocketEvents';
import {openWarnings} from '@/core/alert/dropDownHolder';
import type {PaymentDetail, PaymentSocketEvent, SelfPayMethod} from '@/core/records/payment';
import {getBegunJob} from '@/core/session/begunJob';
import type {OpenRecord} from '@/core/types/records';
import {fetchPaymentDetail, hasPlanOrPriceChanged, PAID_ALREADY, parsePaidState} from '../fetchPaymentDetail';
import {rememberedPayments, wasCardLinkRequested} from '../rememberedPayments';
import type {PaymentValues} from './usePaymentValues';

interface OpenSale {
  item: OpenRecord;
  flow?: string;
  /** Reloads the quotation. The choices that the customer has paid for replace those on the screen. */
  reopen(): void;
}

const isPaid = (plan?: PaymentDetail) => parsePaidState(plan?.status) === 'Paid!';
const silent = {refusedMessage: '', failedMessage: ''};

/** Reloads the quotation if it has changed or was paid, when a notification leads to the screen while it is open. */
export function useReopenWhenChanged(
  {getLatest, isLoaded}: Pick<PaymentValues, 'getLatest' | 'isLoaded'>,
  {item, flow, reopen}: OpenSale,
) {
  const request = useRequest();
  useOnNotification(() => {
    const {isPay, confirmPayment} = getLatest();
    if (!isLoaded() || isPay === 'Paid!') return;
    // If the payment is open, its component checks by itself whether the money has arrived.
    const isPartOpen = isPay || confirmPayment;
    const handlePlan = (plan: PaymentDetail) => {
      if (hasPlanOrPriceChanged(getLatest(), plan) || (!isPartOpen && isPaid(plan))) reopen();
    };
    return request(() => fetchPaymentDetail(item.quo_num, flow, item.type_insure), handlePlan, silent);
  });
}

/**
 * Reloads the quotation when the customer pays with a QR code or page that was opened earlier. If the payment is open
 * and in view, its component handles these events itself.
 */
export function useReopenWhenPaid({getLatest}: Pick<PaymentValues, 'getLatest'>, {item, flow, reopen}: OpenSale) {
  const navigation = useNavigation();
  const request = useRequest();

  const handlePlan = (plan: PaymentDetail) => {
    if (!isPaid(plan)) return;
    reopen();
    openWarnings([PAID_ALREADY]);
  };

  const handlePayment = async (way: SelfPayMethod, event?: PaymentSocketEvent) => {
    const {quo_num, isPay, confirmPayment} = getLatest();
    const isOtherSale = event?.quo_num && event.quo_num !== quo_num;
    const isPartInView = (isPay || confirmPayment) && navigation.isFocused();
    if (isOtherSale || isPay === 'Paid!' || isPartInView) return;

    const persistPayment = () =>
      rememberedPayments.persist(quo_num, {way, asked: getBegunJob(quo_num).payment.asked[way]});
    if (event?.quo_num) await persistPayment();
    const fetchPlan = async () => {
      const plan = await fetchPaymentDetail(quo_num, flow, item.type_insure);
      // An event about a card payment may have no quotation number. It was about this sale if an online card payment
      // was requested for the sale, and the sale is now paid.
      const isOwnCard = !event?.quo_num && wasCardLinkRequested(way, quo_num) && isPaid(plan.result);
      if (isOwnCard && !(await rememberedPayments.read(quo_num))) await persistPayment();
      return plan;
    };
    await request(fetchPlan, handlePlan, silent);
  };

  usePersistentSocketEvents(
    {
      ThaiQRnotification: (event) => handlePayment('qr', event),
      CreditCardSuccess: (event) => handlePayment('card', event),
    },
    openPaymentSocket,
  );
}
