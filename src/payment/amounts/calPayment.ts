import type {PaymentRecord} from '@/core/records/payment';

/** Figures of the quotation from which every computation starts. They live as long as the opened screen. */
export interface LoadedFigures {
  loaded_com_insurance: number;
  loaded_com_prb: number;
  /** Extra commission when paid by instalments, and when paid at once. */
  cheer_install: number;
  cheer_one: number;
  /** Taken by the first change of the number of instalments, and then emptied. */
  loaded_condition_install: string;
  /** The number of instalments with which the payment was opened, and its condition. */
  quoted_type_pay: number;
  quoted_condition_install: string;
}

/** One change of one value, and all that the new amounts depend on. */
export interface PaymentChange {
  /** The screen's values with the change applied, the coupon and the gift in force among them. */
  candidate: PaymentRecord;
  /** The value that has changed. */
  key: string;
  /** The screen's values before the change. */
  before: PaymentRecord;
  loaded: LoadedFigures;
  isKVX: boolean;
  /** The highest discount that a tele-sales user may give. None when it isn't known: then a discount can't grow. */
  highestDiscount?: number;
  now?: Date;
}

export interface PaymentAmounts {
  /** What changes on the screen. Its value of the changed key wins over what was chosen. */
  patch: Partial<PaymentRecord>;
  /** Why a choice came back corrected, each a header of its own. */
  warnings: readonly string[];
  loaded: LoadedFigures;
}

/** Works out a payment anew. Pure: it reads the change, alters nothing and asks nobody. */
export type CalPayment = (change: PaymentChange) => PaymentAmounts;

/** A computation that leaves the loaded figures as they are: it gives the patch, and tells what it has corrected. */
export const patchedBy =
  (work: (change: PaymentChange, warn: (header: string) => void) => PaymentAmounts['patch']): CalPayment =>
  (change) => {
    const warnings: string[] = [];
    const patch = work(change, (header) => warnings.push(header));
    return {patch, warnings, loaded: change.loaded};
  };
