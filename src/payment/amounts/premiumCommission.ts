import {isFullCard, paymentMethodKind} from '@/core/lib/payment/channels';
import {type Commission, isInstalmentCount, percentageOf} from '@/core/lib/payment/figures';
import {to2Digit} from '@/core/lib/text/formats';
import type {PaymentAmounts} from '@/core/records/payment';
import type {PayTerms} from './adjustPaymentMethod';
import type {PaymentChange} from './calPayment';

/** Percentage points by which a payment method reduces the commission. */
export interface Deductions {
  /** The deduction for instalments; 0 for payment in full. */
  deduction: number;
  /** The additional deduction for a card payment. */
  cardDeduction: number;
}

interface PremiumCommission {
  /** The commission on the premium after the deductions for the payment method. */
  premium: number;
  /** Whether the customer pays in full by transfer. */
  isTransfer: boolean;
  /** The commission fields of the payment record. */
  figures: Pick<PaymentAmounts, 'com_insurance' | 'force_com_insurance' | 'vat_installment' | 'card_installment'>;
}

/** Returns the commission on the premium, which depends on the payment method. */
export function premiumCommission(
  {quotedFigures: {loaded_com_insurance}}: PaymentChange,
  {amount, percent}: Commission,
  method: PayTerms,
  {deduction, cardDeduction}: Deductions,
): PremiumCommission {
  const reduced = percentageOf(amount, percent - deduction);
  const reducedOnCard = percentageOf(amount, percent - deduction - cardDeduction);

  if (isInstalmentCount(method.count)) {
    return {
      premium: paymentMethodKind(method) === 'card' ? reducedOnCard : reduced,
      isTransfer: false,
      figures: {
        com_insurance: to2Digit(reduced),
        force_com_insurance: loaded_com_insurance,
        vat_installment: to2Digit(reduced),
        card_installment: to2Digit(reducedOnCard),
      },
    };
  }

  if (isFullCard(method.chanel_main)) {
    // If the insurer charges the card itself, it also bears the cost of the card payment.
    const premium = method.chanel === 'เข้าประกัน' ? reduced : reducedOnCard;
    const stored = to2Digit(premium);
    return {
      premium,
      isTransfer: false,
      figures: {com_insurance: stored, force_com_insurance: stored, vat_installment: 0, card_installment: 0},
    };
  }

  return {
    premium: loaded_com_insurance,
    isTransfer: true,
    figures: {
      com_insurance: to2Digit(loaded_com_insurance),
      force_com_insurance: loaded_com_insurance,
      vat_installment: 0,
      card_installment: 0,
    },
  };
}
