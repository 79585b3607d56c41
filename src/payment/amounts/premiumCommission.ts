import {findChannelPart, isFullCard} from '@/core/lib/payment/channels';
import {CARD_INSTALL_DEDUCTION, type Commission, percentageOf} from '@/core/lib/payment/figures';
import {to2Digit} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import type {PaymentChange} from './calPayment';
import type {PayTerms} from './payTerms';

/**
 * Returns the commission on the premium, after the deductions for instalments and for a card.
 * @param deduction percentage points that the instalments deduct from the commission
 */
export function premiumCommission(
  {loaded}: PaymentChange,
  {amount, percent}: Commission,
  {chanel_main, chanel, count}: PayTerms,
  deduction: number,
) {
  const hasInstalments = count >= 3;
  const isByCard = isFullCard(chanel_main);
  const isTransfer = !hasInstalments && !isByCard;
  const full = percentageOf(amount, percent - deduction);
  const onCard = percentageOf(amount, percent - deduction - CARD_INSTALL_DEDUCTION);
  // An insurer that charges the card itself bears the cost.
  const costsCard = hasInstalments ? findChannelPart({chanel_main, chanel}) === 'card' : chanel !== 'เข้าประกัน';
  const reducedPremium = costsCard ? onCard : full;
  const premium = isTransfer ? loaded.loaded_com_insurance : reducedPremium;
  return {
    premium,
    isTransfer,
    /** The commission as stored in the payment record. */
    figures: {
      com_insurance: to2Digit(hasInstalments ? full : premium),
      force_com_insurance: isByCard ? to2Digit(premium) : loaded.loaded_com_insurance,
      vat_installment: hasInstalments ? to2Digit(full) : 0,
      card_installment: hasInstalments ? to2Digit(onCard) : 0,
    } satisfies Partial<PaymentRecord>,
  };
}
