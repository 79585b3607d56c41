import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {showWarnings} from '@/core/alert/dropDownHolder';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {getParams} from '@/core/navigation/navigate';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1} from '@/core/net/endpoints';
import {fetchAhead} from '@/core/net/getShared';
import type {PaidState, PaymentKey} from '@/core/records/payment';
import {sessionStore} from '@/core/session/sessionStore';
import {useFormFields} from '@/forms/fields/useFormScreen';
import type {ChannelProps} from '../channel/channelProps';
import {NO_COUPON, omitScreenOnlyValues, withChoice, withPromisedDiscount} from './changePayment';
import {lateCoverWarnings} from './coverDay';
import {loadQuotedPayment} from './loadQuotedPayment';
import type {PaymentSettings} from './paymentSettings';
import {type CoverDay, useCoverDay} from './useCoverDay';
import {type PaymentValues, usePaymentValues} from './usePaymentValues';
import {useChangeCheckOnNotification, useReopenOnUnhandledPayment} from './useReopenOnUnhandledPayment';
import {useSavedChoices} from './useSavedChoices';
import {useToggleCouponOrGift} from './useToggleCouponOrGift';

type SavedChoices = ReturnType<typeof useSavedChoices>;

interface ChoiceFormOptions extends Pick<SavedChoices, 'save'> {
  payment: PaymentValues;
  coverDay: CoverDay;
}

/** Returns the form for choices such as the payment method, the first day of cover and the discount. */
function useChoiceForm({payment, save, coverDay}: ChoiceFormOptions) {
  const {getLatest, choose, warnIfPaid} = payment;
  /** What the user is typing into the discount field. Once they leave the field, it shows the corrected discount. */
  const [typedDiscount, setTypedDiscount] = useState<string>();

  const handleChoice = async (key: PaymentKey, value: unknown) => {
    if (String(value) === String(getLatest()[key])) return;
    const day = key === 'date_warranty' && toDate(value);
    if (day && !(await coverDay.isOpen(dateText(day)))) return;
    const chosen = withChoice(getLatest(), key, value);
    if (!chosen) return warnIfPaid();
    if (day) showWarnings(lateCoverWarnings(chosen));
    await choose(key, chosen);
    // Once the customer can pay, changes are saved immediately, as the payment is based on the choices on the server.
    const {isPay, confirmPayment} = getLatest();
    if (isPay || confirmPayment) await save();
  };

  const form = useFormFields(payment, {
    storedKey: 'value',
    onChange({ref, value}) {
      // A change to another field makes the discount field show the recalculated discount, even while it has focus.
      setTypedDiscount(ref === 'discount' ? String(value) : undefined);
      void handleChoice(ref as PaymentKey, value);
      return false;
    },
    onLeave() {
      setTypedDiscount(undefined);
      return undefined;
    },
  });
  const shownValues = {...form.values, discount: typedDiscount ?? form.values.discount};
  return {
    screen: {...form, field: {...form.field, value: shownValues}},
    /** Shows the corrected discount instead of the typed one. */
    clearTypedDiscount: () => setTypedDiscount(undefined),
  };
}

interface ChannelOptions extends Pick<SavedChoices, 'save'>, Pick<ChannelProps, 'item' | 'flow' | 'saveChoices'> {
  payment: PaymentValues;
  /** Reloads the quotation. */
  reopen(): void;
}

/** Returns the props for the component of the selected payment method. */
function useChannelProps({item, flow, payment, save, saveChoices, reopen}: ChannelOptions): ChannelProps {
  const {values, getLatest, set, choose, warnIfPaid} = payment;
  const [isFinal, setFinal] = useState(false);
  const setPaidState = (isPay: PaidState) => {
    if (getLatest().isPay !== isPay) void choose('isPay', {...getLatest(), isPay});
  };

  return {
    item,
    state: omitScreenOnlyValues(values),
    flow,
    isFinal,
    onPaidStateChange: setPaidState,
    reopen,
    saveChoices,
    async clearCoupon(pay_chanel) {
      if (getLatest().isPay === 'Paid!') return warnIfPaid();
      // `confirmPayment` stays set, as the user is in the middle of the payment.
      await choose('coupon_addon', {...withPromisedDiscount(getLatest()), ...NO_COUPON});
      set({pay_chanel});
      await save();
    },
    onFinal() {
      setFinal(true);
      setPaidState('Paid!');
    },
  };
}

/** Loads and manages the payment of a quotation. */
export function usePayment(settings: PaymentSettings, props: ScreenProps, reopen: () => void) {
  const params = getParams<'Payment'>(props);
  const {item} = params;
  const {line} = settings;
  const flow = line.getFlow(params);
  const {isKVX, isTele} = sessionStore;
  const user = {isKVX, isTele};

  const payment = usePaymentValues(settings, item.quo_num, user);
  const {getLatest, set, choose} = payment;
  const {markSaved, save, prepareFinalRequest} = useSavedChoices(props, {
    item,
    flow,
    payment,
    reopen,
    dayLabel: line.dayLabel,
  });
  const load = useLoad(() => loadQuotedPayment(settings, item, flow, user), {
    onLoaded(opened) {
      payment.restore(opened);
      // Once the sale is paid or a payment is pending, the server already has the choices.
      if (opened.values.isPay) markSaved();
      showWarnings(opened.warnings);
      // Preloads the option lists of the job form, which opens after the payment.
      fetchAhead(GET_DEFAULT_WORK1(), ...(flow ? [GET_COVID_DEFAULT] : []));
    },
  });
  useChangeCheckOnNotification(payment, {item, flow, reopen});
  useReopenOnUnhandledPayment(payment, {item, flow, reopen});

  const coverDay = useCoverDay(props, {
    flow,
    settings,
    user,
    getLatest,
    getQuotedDay: () => (flow === 'TRAVEL' || flow === 'LIFE' ? load.result?.values.date_warranty : undefined),
    change: (date_warranty) => choose('date_warranty', {...getLatest(), date_warranty}),
  });
  const {screen, clearTypedDiscount} = useChoiceForm({payment, save, coverDay});
  const onOffer = useToggleCouponOrGift({params, settings, payment, isReady: load.result !== undefined});

  const {run: onConfirm} = useBusy(() => {
    clearTypedDiscount();
    return save(() => set({confirmPayment: true}), coverDay);
  });
  const saveChoices = () => prepareFinalRequest(coverDay);
  const channelProps = useChannelProps({item, flow, payment, save, saveChoices, reopen});

  const {calculatedValues, hasTeleLimit} = payment;
  return {screen, load, user, calculatedValues, hasTeleLimit, channelProps, onOffer, onConfirm};
}
