import type {PaidState, PaymentRecord, PayWay} from '@/core/records/payment';
import type {OpenRecord} from '@/core/types/records';

/** What a payment screen gives the part that takes the money. */
export interface ChannelProps {
  /** The quotation, as the payment screen got it. */
  item: OpenRecord;
  /** The screen's values. The part only reads them. */
  state: PaymentRecord;
  /** Line of insurance; motor when missing. */
  flow?: string;
  /** Told when a payment has arrived or is awaited. */
  onPaidStateChange(status: PaidState): void;
  /** Told when the job was handed in elsewhere: there is nothing left to pay. */
  onAlreadySubmitted(): void;
  /**
   * Reads the plan before the last upload, and saves the payment choices when the server doesn't hold them as they are
   * shown. Gives the message when nothing may be sent.
   */
  saveChoices(): Promise<string | undefined>;
  /** Drops the coupon, and saves the choices with the way that is taken now. */
  clearCoupon?(payWay: PayWay): void;
  /** The final save has succeeded before: the button only opens the job form again. */
  isFinal: boolean;
  /** Told after the final save. */
  onFinal(): void;
}
