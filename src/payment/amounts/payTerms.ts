import {isSet} from '@/core/forms/given';
import {isByInstalments, isCardInstalments, type PayChannel, type Payee} from '@/core/lib/payment/channels';
import {NET_OF_COMMISSION, parseBaht} from '@/core/lib/payment/figures';
import type {FieldOption} from '@/core/types/form';
import type {PaymentChange, Warn} from './calPayment';

/** How a sale is paid, within the limits of the insurer and the commission. */
export interface PayTerms {
  chanel_main: PayChannel | '';
  chanel: Payee | '';
  /** 0 for payment in full, 1 for payment net of commission, otherwise the number of instalments. */
  count: number;
}

/** Shown if the user chooses payment net of commission where it isn't possible. */
export const NET_PAYMENT_REFUSED = 'ไม่สามารถเลือก จ่ายหักคอมได้';

/**
 * Returns how the sale is paid after a change.
 * @param canBeNet whether the commission can be set off against the price
 * @param allowedCount returns how many instalments the sale allows if `asked` are requested; 0 if it allows none
 * @param offered numbers of instalments to choose from. The highest one up to the quoted number is preselected
 */
export function payTerms(
  {candidate, key, loaded}: PaymentChange,
  canBeNet: boolean,
  allowedCount: (asked: number) => number,
  warn: Warn,
  offered: readonly FieldOption[] = [],
): PayTerms {
  const {chanel_main = '', chanel = ''} = candidate;
  const isNew = key === 'chanel_main';
  const asked = parseBaht(candidate.type_pay);
  if (!isByInstalments(chanel_main)) {
    const isNet = asked === NET_OF_COMMISSION;
    if (isNet && !canBeNet) warn(NET_PAYMENT_REFUSED);
    const count = isNet && canBeNet ? NET_OF_COMMISSION : 0;
    return {chanel_main, chanel: isNew || count ? 'เข้าคูฟ' : chanel, count};
  }
  const isByCard = isCardInstalments(chanel_main);
  // For a car with a cancelled policy, 3 instalments are preselected.
  const most = isSet(candidate.IdCarCheck) ? 3 : loaded.quoted_type_pay;
  const quoted = offered.map(({value}) => Number(value)).filter((count) => count <= most);
  const wanted = asked < 3 ? Math.max(3, ...quoted) : asked;
  const isUnusual = isByCard && isNew && ![3, 6, 10].includes(wanted);
  const count = allowedCount(isUnusual ? 3 : wanted);
  if (!count) return {chanel_main: 'โอนเงิน', chanel: 'เข้าคูฟ', count};
  const transferPayee = isNew ? 'ผ่อนโอน' : chanel;
  return {chanel_main, chanel: isByCard ? 'ผ่อนบัตร' : transferPayee, count};
}
