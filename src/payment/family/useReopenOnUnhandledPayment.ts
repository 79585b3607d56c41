import {useNavigation} from '@react-navigation/native';
import {useOnReopened} from '@/components/screen/useOnReopened';
import {openPaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {useSocketEventsEvenIfCovered} from '@/components/screen/useSocketEvents';
import {showWarnings} from '@/core/alert/dropDownHolder';
import type {PaymentDetail, PaymentSocketEvent, QuotationToPay, SelfPayMethod} from '@/core/records/payment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {fetchPaymentDetail, hasPlanOrPriceChanged, PAID_ALREADY, parsePaidState} from '../fetchPaymentDetail';
import {rememberedPayments, wasCardLinkRequested} from '../rememberedPayments';
import type {PaymentValues} from './usePaymentValues';

interface OpenSale {
  item: QuotationToPay;
  flow?: string;
  /** Reloads the quotation. The plan and choices on the server replace those on the screen. */
  reopen(): void;
}

const isPaid = (detail?: PaymentDetail) => parsePaidState(detail?.status) === 'Paid!';
const silent = {refusedMessage: '', failedMessage: ''};

/**
 * Reloads the quotation if its plan has changed or the customer has paid. Checks this when the app navigates to the
 * payment screen while it is already open, for example from a notification.
 */
export function useChangeCheckOnNotification(
  {getLatest, isLoaded}: Pick<PaymentValues, 'getLatest' | 'isLoaded'>,
  {item, flow, reopen}: OpenSale,
) {
  const request = useRequest();
  useOnReopened(() => {
    const {isPay, confirmPayment} = getLatest();
    if (!isLoaded() || isPay === 'Paid!') return;
    // While the component that takes the payment is shown, it checks by itself whether the money has arrived.
    const isPaying = isPay || confirmPayment;
    const reopenIfChanged = (detail: PaymentDetail) => {
      if (hasPlanOrPriceChanged(getLatest(), detail) || (!isPaying && isPaid(detail))) reopen();
    };
    return request(() => fetchPaymentDetail(item.quo_num, flow, item.type_insure), reopenIfChanged, silent);
  });
}

/** Stores on the device how the customer has paid, as the server can't be asked for this later. */
const persistPayment = (quo_num: string, method: SelfPayMethod) =>
  rememberedPayments.persist(quo_num, {way: method, asked: getOrCreateBegunJob(quo_num).payment.asked[method]});

/**
 * Stores an online card payment that was announced without a quotation number. It is assumed to belong to this sale if
 * the sale is now paid and this device has requested such a payment for it.
 */
async function persistUnnamedPayment(quo_num: string, method: SelfPayMethod, detail?: PaymentDetail) {
  if (!wasCardLinkRequested(method, quo_num) || !isPaid(detail)) return;
  if (!(await rememberedPayments.read(quo_num))) await persistPayment(quo_num, method);
}

/**
 * Reloads the quotation when the customer pays with a QR code or card payment page that was opened earlier. Ignores
 * payment events while the component that takes the payment is in view, as that component handles them.
 */
export function useReopenOnUnhandledPayment(
  {getLatest}: Pick<PaymentValues, 'getLatest'>,
  {item, flow, reopen}: OpenSale,
) {
  const navigation = useNavigation();
  const request = useRequest();

  const fetchDetail = (quo_num: string) => fetchPaymentDetail(quo_num, flow, item.type_insure);
  const reopenIfPaid = (detail: PaymentDetail) => {
    if (!isPaid(detail)) return;
    reopen();
    showWarnings([PAID_ALREADY]);
  };

  const handleOwnPayment = async (quo_num: string, method: SelfPayMethod) => {
    await persistPayment(quo_num, method);
    await request(() => fetchDetail(quo_num), reopenIfPaid, silent);
  };
  /** Handles a payment event without a quotation number. Asks the server whether this sale has been paid. */
  const handleUnnamedPayment = (quo_num: string, method: SelfPayMethod) => {
    const fetchAndPersist = async () => {
      const response = await fetchDetail(quo_num);
      await persistUnnamedPayment(quo_num, method, response.result);
      return response;
    };
    return request(fetchAndPersist, reopenIfPaid, silent);
  };

  const handleEvent = (method: SelfPayMethod, event?: PaymentSocketEvent) => {
    const {quo_num, isPay, confirmPayment} = getLatest();
    const isPaymentInView = (isPay || confirmPayment) && navigation.isFocused();
    if (isPay === 'Paid!' || isPaymentInView) return;

    if (!event?.quo_num) return handleUnnamedPayment(quo_num, method);
    if (event.quo_num === quo_num) return handleOwnPayment(quo_num, method);
  };

  useSocketEventsEvenIfCovered(
    {
      ThaiQRnotification: (event) => handleEvent('qr', event),
      CreditCardSuccess: (event) => handleEvent('card', event),
    },
    openPaymentSocket,
  );
}
