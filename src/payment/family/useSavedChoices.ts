import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {showWarnings} from '@/core/alert/dropDownHolder';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {isSubmittedStatus, PAID} from '@/core/lib/jobs/status';
import {isUnknownChannel, paymentMethodKind} from '@/core/lib/payment/channels';
import {SAVE_PAYMENT_TRAN} from '@/core/net/endpoints';
import {getFailureMessage, POST} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {holdSendingUntil} from '@/core/net/sendOnce';
import type {PaymentDetail, PaymentRecord, QuotationToPay} from '@/core/records/payment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import type {ResponseEnvelope} from '@/core/types/records';
import {hasFinalRequestProof} from '../channel/finalRequestProof';
import {fetchPaymentDetail, hasPaymentMethodChanged, hasPlanOrPriceChanged, PAID_ALREADY} from '../fetchPaymentDetail';
import {rememberedPayments} from '../rememberedPayments';
import {unsavedDayWarnings} from './coverDay';
import type {CoverDay} from './useCoverDay';
import type {PaymentValues} from './usePaymentValues';

interface SavedChoicesOptions {
  /** The quotation from the route parameters. */
  item: QuotationToPay;
  /** Line of business; motor if missing. */
  flow?: string;
  payment: Pick<PaymentValues, 'getLatest' | 'set' | 'waitForAmounts' | 'getSentChoices'>;
  /** Reloads the quotation, because its plan has changed, the customer has paid, or the job was submitted elsewhere. */
  reopen(): void;
  /** Thai name of `date_warranty`: the contract date for life insurance, otherwise the first day of cover. */
  dayLabel?: string;
}

/**
 * Messages for a sale that turns out to be paid already. `CHOICES_BACK` says that the screen now shows the choices that
 * were paid for. `NOT_SENT` says that no card details or slip were sent.
 */
const CHOICES_BACK = `${PAID_ALREADY}\nระบบจึงแสดงรายการตามที่ชำระไว้`;
const NOT_SENT = `${PAID_ALREADY}\nระบบจึงไม่ได้ส่งข้อมูลบัตรหรือสลิปครั้งนี้\nหากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ`;
const ALREADY_SUBMITTED = 'ใบเสนอราคานี้แจ้งงานแล้ว';
const OTHER_PLAN = 'แผนประกันหรือเบี้ยของใบเสนอราคานี้เปลี่ยนไปแล้ว\nกรุณาตรวจสอบยอดที่ต้องจ่ายอีกครั้ง';

/** The response to saving the choices, or the result of the checks before it. */
type SaveResponse = ResponseEnvelope<unknown>;

const saved: SaveResponse = {success: true, message: '', result: {}};
const refused = (message: string): SaveResponse => ({...saved, success: false, message});

/**
 * Stores the payment that this device has requested from the customer. Marks it as uncertain, as another device may
 * have requested a different payment since.
 */
async function persistUnsurePayment(quo_num: string, shown: PaymentRecord) {
  const {asked: requestedAmounts} = getOrCreateBegunJob(quo_num).payment;
  const shownMethod = paymentMethodKind(shown) === 'card' ? 'card' : 'qr';
  const method = ([shownMethod, 'qr', 'card'] as const).find((each) => requestedAmounts[each]);
  if (method) await rememberedPayments.persist(quo_num, {way: method, asked: requestedAmounts[method], isUnsure: true});
}

/**
 * Compares the payment on the screen with the payment details from the server. Returns why the quotation has to be
 * reloaded, or `undefined` if that isn't necessary:
 * - "submitted": the job was submitted elsewhere
 * - "paidOtherwise" (only with `isFinal`): the customer has paid, and the plan, its price or the payment terms on the
 *   server differ from those on the screen
 * - "paid": the customer has paid, which the screen doesn't show yet
 * - "otherPlan": the plan or its price has changed, so the choices on the screen are outdated
 */
function compareWithServer(shown: PaymentRecord, detail: PaymentDetail, isFinal: boolean) {
  if (isSubmittedStatus(detail.status)) return 'submitted';

  const hasOtherPlan = hasPlanOrPriceChanged(shown, detail);
  const isPaidOnServer = detail.status === PAID;
  // A quotation loaded after the payment needs no reload, as it already shows the choices that were paid for.
  const isPaidSinceLoaded = isPaidOnServer && shown.status !== PAID;
  if (isFinal && isPaidSinceLoaded && (hasOtherPlan || hasPaymentMethodChanged(shown, detail))) return 'paidOtherwise';

  if (shown.isPay === 'Paid!') return undefined;
  if (isPaidOnServer) return 'paid';
  return hasOtherPlan ? 'otherPlan' : undefined;
}

/** Returns functions that save the payment choices, unless the quotation has changed on the server. */
export function useSavedChoices(props: ScreenProps, {item, flow, payment, reopen, dayLabel}: SavedChoicesOptions) {
  const {getLatest, set, waitForAmounts, getSentChoices} = payment;
  /** The choices that the server has, as JSON; an empty string if unknown. */
  const savedChoices = useRef('');
  const lastSave = useRef<Promise<unknown>>(Promise.resolve());
  const request = useRequest(props, {latestWins: true});
  const hasChanged = () => JSON.stringify(getSentChoices()) !== savedChoices.current;
  const isPaid = () => getLatest().isPay === 'Paid!';

  const paidMessage = () => {
    if (isPaid()) return PAID_ALREADY;
    return hasChanged() ? CHOICES_BACK : NOT_SENT;
  };
  const showUnsaved = (message: string) => {
    // Once the sale is paid, the first day of cover is the only choice that the user can still make.
    showWarnings(isPaid() ? unsavedDayWarnings(dayLabel, flow) : message.split('\n'));
  };
  const reopenWith = (message: string) => {
    reopen();
    return refused(message);
  };

  /**
   * Reloads the quotation if it has changed on the server. Otherwise, corrects the first day of cover if necessary.
   * Returns a failed response if the payment can't continue.
   * @param isFinal whether an online card payment or the final request comes next
   */
  const checkQuotationAndDay = async (isFinal: boolean, coverDay?: CoverDay): Promise<SaveResponse | undefined> => {
    const [response, correction] = await Promise.all([
      fetchPaymentDetail(item.quo_num, flow, item.type_insure),
      coverDay?.findCorrection(),
    ]);
    if (!response.success) return response;

    const shown = getLatest();
    switch (compareWithServer(shown, response.result, isFinal)) {
      case 'submitted':
        return reopenWith(ALREADY_SUBMITTED);
      case 'paid':
        return reopenWith(paidMessage());
      case 'paidOtherwise': {
        // The message depends on `isPay`, which a payment event may change during the following request.
        const message = paidMessage();
        const {chanel_main} = response.result;
        // For a payment method that the app doesn't know, it sends no final request, so there is nothing to prove.
        const isProven = isUnknownChannel(chanel_main) || (await hasFinalRequestProof({...shown, chanel_main}));
        if (!isProven) await persistUnsurePayment(item.quo_num, getLatest());
        return reopenWith(message);
      }
      case 'otherPlan':
        return reopenWith(OTHER_PLAN);
    }

    if (correction) await coverDay?.applyCorrection(correction);
    return correction?.refusal ? refused(correction.refusal) : undefined;
  };

  const sendChoices = async (): Promise<SaveResponse> => {
    const choices = getSentChoices();
    // Without a response, it is unknown which choices the server has.
    savedChoices.current = '';
    const response = await catchFailure(POST(getServiceURL('save', flow ?? '') ?? SAVE_PAYMENT_TRAN, choices));
    if (response.success) savedChoices.current = JSON.stringify(choices);
    return response;
  };

  const saveChanges = async (coverDay?: CoverDay) => {
    await waitForAmounts();
    // Checks for a payment first, as choices that were paid for must not be overwritten. The customer can pay at any
    // time with a QR code or link that was shown earlier.
    const needsCheck = !isPaid() && (coverDay || hasChanged());
    const obstacle = needsCheck ? await checkQuotationAndDay(false, coverDay) : undefined;
    if (obstacle) return obstacle;
    return hasChanged() ? sendChoices() : saved;
  };

  const saveBeforeFinalRequest = async (coverDay?: CoverDay) => {
    await waitForAmounts();
    const obstacle = await checkQuotationAndDay(true, coverDay);
    if (obstacle) return obstacle;
    const response = hasChanged() ? await sendChoices() : saved;
    if (response.success || !isPaid()) return response;
    // The money has arrived, so the payment continues even though the choices couldn't be saved.
    showUnsaved(getFailureMessage(response));
    return saved;
  };

  /** Runs the requests that save choices one after the other. A reopened payment screen also waits for them. */
  const enqueue = (save: () => Promise<SaveResponse>) => {
    const saving = lastSave.current.then(save, save);
    lastSave.current = saving;
    holdSendingUntil(getOrCreateBegunJob(item.quo_num).payment, saving);
    return saving;
  };

  return {
    /** Marks the current choices as saved on the server. */
    markSaved() {
      savedChoices.current = JSON.stringify(getSentChoices());
    },

    /**
     * Saves the choices if they differ from those on the server. If that fails, resets `confirmPayment` and tells the
     * user why.
     */
    save: (onSaved?: () => void, coverDay?: CoverDay) =>
      request(() => enqueue(() => saveChanges(coverDay)), onSaved, {
        showFailure(message) {
          set({confirmPayment: false});
          showUnsaved(message);
        },
      }),

    /**
     * Saves the choices before the final request, and before an online card payment. Checks the quotation on the server
     * even if the choices haven't changed. Resolves to a message if the payment can't continue.
     */
    async prepareFinalRequest(coverDay: CoverDay) {
      const changeableDay = isPaid() ? undefined : coverDay;
      const response = await catchFailure(enqueue(() => saveBeforeFinalRequest(changeableDay)));
      return response.success ? undefined : getFailureMessage(response);
    },
  };
}
