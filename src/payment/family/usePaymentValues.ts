import {useRef, useState} from 'react';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {openWarnings} from '@/core/alert/dropDownHolder';
import type {PaymentRecord} from '@/core/records/payment';
import {useAnswers} from '@/forms/fields/useFormScreen';
import type {QuotedFigures} from '../amounts/calPayment';
import {fetchDiscountLimitAfter, type PaymentState, recalculatePayment} from './changePayment';
import type {PaymentSettings, PaymentUser} from './paymentSettings';

export type PaymentValues = ReturnType<typeof usePaymentValues>;

/** The choices of a payment, and the amounts that follow from them. */
export function usePaymentValues(settings: PaymentSettings, quo_num: string, user: PaymentUser) {
  const answers = useAnswers<PaymentRecord>({quo_num});
  const {getLatest, set} = answers;
  /** `undefined` until the quotation has loaded. */
  const figures = useRef<QuotedFigures>(undefined);
  const calculation = useRef<Promise<void>>(undefined);
  const startRequest = useLatestRequest();
  const [isScreenOpen] = useState(startRequest);
  const hasTeleLimit = Boolean(user.isKVX && settings.hasTeleLimit);

  const recalculate = async (key: string, before: PaymentState): Promise<void> => {
    const candidate = getLatest();
    const choice = {candidate, key};
    const highestDiscount = hasTeleLimit
      ? await fetchDiscountLimitAfter(settings.calPayment, before, choice, user)
      : undefined;
    if (!isScreenOpen()) return;
    // The user may have chosen or typed more while the limit was determined.
    if (candidate !== getLatest()) return recalculate(key, before);

    const next = recalculatePayment(settings.calPayment, before, {...choice, highestDiscount}, user);
    set(next.values);
    openWarnings(next.warnings);
  };

  return {
    ...answers,
    /** Whether the server's rule in the quotation limits the user's discount. */
    hasTeleLimit,
    isLoaded: () => figures.current !== undefined,

    /** Shows a quotation that has loaded. */
    restore({values, loaded}: PaymentState) {
      figures.current = loaded;
      set(values);
    },

    /** Shows the values with a new choice at once, and then the amounts that follow from it. */
    choose(key: string, chosen: PaymentRecord) {
      const before = {values: getLatest(), loaded: figures.current!};
      set(chosen);
      calculation.current = recalculate(key, before);
      return calculation.current;
    },

    /** Resolves when the amounts fit the latest choice. */
    waitForAmounts: () => calculation.current,

    /** Returns the choices as the server stores them. */
    getSentChoices: () => settings.paymentBody(getLatest(), figures.current!),
  };
}
