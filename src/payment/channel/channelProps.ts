import type {PaidState, PaymentRecord, QuotationToPay, TransferMethod} from '@/core/records/payment';

/** Props that the payment screen passes to the component of the selected payment method. */
export interface ChannelProps {
  /** The quotation, as the payment screen received it. Passed on to the job form. */
  item: Pick<QuotationToPay, 'type_insure'>;
  /** Values of the payment screen. Read-only. */
  state: PaymentRecord;
  /** Line of business; motor if missing. */
  flow?: string;
  /** Called when a payment has arrived or is pending. */
  onPaidStateChange(status: PaidState): void;
  /** Reloads the sale, for instance because its job has been submitted on another device. */
  reopen(): void;
  /**
   * Saves the payment choices before the final request or an online card payment. Resolves to a message if the payment
   * can't continue, for instance because the quotation has changed on the server.
   */
  saveChoices(): Promise<string | undefined>;
  /** Removes the coupon, changes the transfer method, and saves the payment choices. */
  clearCoupon?(transferMethod: TransferMethod): void;
  /** Whether the final request has succeeded. The confirm button then only opens the job form. */
  isFinal: boolean;
  /** Called after the final request has succeeded. */
  onFinal(): void;
}
