import type {PaymentRecord} from '@/core/records/payment';

/** Amounts and terms from the quotation. They stay the same when the user's choices on the payment screen change. */
export interface QuotedFigures {
  loaded_com_insurance: number;
  loaded_com_prb: number;
  /** Sales bonus for payment by instalments (`cheer_install`) and in full (`cheer_one`). */
  cheer_install: number;
  cheer_one: number;
  /** The number of instalments and the code of the instalment condition that were saved with the quotation. */
  quoted_type_pay: number;
  quoted_condition_install: string;
}

/** A change to a payment, with everything that the new amounts depend on. */
export interface PaymentChange {
  /** The values on the payment screen, including the change. */
  candidate: PaymentRecord;
  /** Key of the value that has changed. */
  key: string;
  /** The values on the payment screen before the change. */
  before: PaymentRecord;
  quotedFigures: QuotedFigures;
  isKVX: boolean;
  /**
   * The highest discount that a tele-sales user may give on motor insurance. `undefined` if unknown: the user
   * then can't increase the discount.
   */
  highestDiscount?: number;
  now?: Date;
}

/** Called with a message that explains why a choice was corrected. */
export type Warn = (header: string) => void;

/**
 * Recalculates a payment after a change. Returns the new amounts, and corrects choices that the sale doesn't allow. Has
 * no side effects except for calling `warn`.
 */
export type CalPayment = (change: PaymentChange, warn: Warn) => Partial<PaymentRecord>;
