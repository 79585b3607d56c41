import {useRef, useState} from 'react';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {showWarnings} from '@/core/alert/dropDownHolder';
import type {PaymentKey, PaymentRecord} from '@/core/records/payment';
import {useAnswers} from '@/forms/fields/useFormScreen';
import type {QuotedFigures} from '../amounts/calPayment';
import {PAID_ALREADY} from '../fetchPaymentDetail';
import {discountLimitAfterChoice, type PaymentState, recalculatePayment} from './changePayment';
import type {PaymentSettings, PaymentUser} from './paymentSettings';

export type PaymentValues = ReturnType<typeof usePaymentValues>;

/** Holds the choices of a payment, and recalculates the amounts after each choice. */
export function usePaymentValues(settings: PaymentSettings, quo_num: string, user: PaymentUser) {
  const answers = useAnswers<PaymentRecord>({quo_num});
  const {getLatest, set} = answers;
  const [calculatedValues, setCalculatedValues] = useState(answers.values);
  /** `undefined` until the quotation has loaded. */
  const figures = useRef<QuotedFigures>(undefined);
  const calculation = useRef<Promise<void>>(undefined);
  const startRequest = useLatestRequest();
  const [isScreenOpen] = useState(startRequest);
  const hasTeleLimit = Boolean(user.isKVX && settings.hasTeleLimit);

  const setCalculated = (values: PaymentRecord) => {
    set(values);
    setCalculatedValues(values);
  };

  const recalculate = async (key: PaymentKey, before: PaymentState): Promise<void> => {
    const candidate = getLatest();
    const choice = {candidate, key};
    const highestDiscount = hasTeleLimit
      ? await discountLimitAfterChoice(settings.calPayment, before, choice, user)
      : undefined;
    if (!isScreenOpen()) return;
    // The user may have changed more values while the limit was being fetched.
    if (candidate !== getLatest()) return recalculate(key, before);

    const next = recalculatePayment(settings.calPayment, before, {...choice, highestDiscount}, user);
    setCalculated(next.values);
    showWarnings(next.warnings);
  };

  return {
    ...answers,
    /** The values after the latest calculation. `values` may already contain a newer choice. */
    calculatedValues,
    /** Whether the server limits the user's discount, see `calculateDiscountLimit`. Only true for tele-sales staff. */
    hasTeleLimit,
    isLoaded: () => figures.current !== undefined,

    /** Sets the values and figures of a quotation that has loaded. */
    restore({values, quotedFigures}: PaymentState) {
      figures.current = quotedFigures;
      setCalculated(values);
    },

    /** Shows the values with a new choice immediately, and then the recalculated amounts. */
    choose(key: PaymentKey, chosen: PaymentRecord) {
      const before = {values: getLatest(), quotedFigures: figures.current!};
      set(chosen);
      calculation.current = recalculate(key, before);
      return calculation.current;
    },

    warnIfPaid() {
      if (getLatest().isPay === 'Paid!') showWarnings([PAID_ALREADY]);
    },

    /** Resolves when the amounts match the latest choice. */
    waitForAmounts: () => calculation.current,

    /** Returns the choices and amounts in the form in which they are saved on the server. */
    getSentChoices: () => settings.paymentBody(getLatest(), figures.current!),
  };
}
