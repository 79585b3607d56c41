import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import type {CalPayment, LoadedFigures} from '../amounts/calPayment';

/** Who takes the payment: tele-sales staff see other offers than an agent. */
export interface PaymentUser {
  isKVX: boolean;
}

/** What makes a payment screen differ from the others. Each function is pure. */
export interface PaymentSettings {
  /** The screen's own route, to which the choosers of coupons and gifts come back. */
  routeName: 'Payment' | 'PaymentMem';
  calPayment: CalPayment;
  /** The choices that the user has. The amounts bring them along. */
  form(values: PaymentRecord): readonly FormField[];
  /** The blocks of the summary above the amount that is to be paid. */
  summary(values: PaymentRecord, user: PaymentUser): readonly (readonly DisplayRow[])[];
  /** The line with which a coupon or a gift is chosen, if there is one. */
  offer(values: PaymentRecord, user: PaymentUser): DisplayRow | undefined;
  /** The box for a discount that the seller types, if there is one. */
  discount?(values: PaymentRecord): readonly FormField[];
  /** What the server gets to keep. */
  saveBody(values: PaymentRecord, loaded: LoadedFigures): OpenRecord;
  /** Asks anew whether cover may start on the day that was saved. */
  checksSavedDay?: boolean;
}
