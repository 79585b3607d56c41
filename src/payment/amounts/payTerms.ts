import {isSet} from '@/core/forms/given';
import {isByInstalments, isCardInstalments, type PayChannel, type Payee} from '@/core/lib/payment/channels';
import {NET_OF_COMMISSION, parseBaht} from '@/core/lib/payment/figures';
import type {FieldOption} from '@/core/types/form';
import type {PaymentChange, Warn} from './calPayment';

/** How a sale is paid, as far as the insurer and the commission allow it. */
export interface PayTerms {
  chanel_main: PayChannel | '';
  chanel: Payee | '';
  /** 0 in full, 1 net of the commission, otherwise the number of instalments. */
  count: number;
}

/** What whoever chooses it is told where the commission can't be set off. */
export const NET_PAYMENT_REFUSED = 'ไม่สามารถเลือก จ่ายหักคอมได้';

/**
 * How the sale is paid after a change.
 * @param canBeNet whether the commission can be set off against the price
 * @param allowedCount the number of instalments that the sale allows when so many are asked for; 0 when it allows none
 * @param offered the numbers of instalments to choose from, where they begin with the quoted one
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
  // After a cancelled policy a car begins with few instalments.
  const most = isSet(candidate.IdCarCheck) ? 3 : loaded.quoted_type_pay;
  const quoted = offered.map(({value}) => Number(value)).filter((count) => count <= most);
  const wanted = asked < 3 ? Math.max(3, ...quoted) : asked;
  const isUnusual = isByCard && isNew && ![3, 6, 10].includes(wanted);
  const count = allowedCount(isUnusual ? 3 : wanted);
  if (!count) return {chanel_main: 'โอนเงิน', chanel: 'เข้าคูฟ', count};
  const transferPayee = isNew ? 'ผ่อนโอน' : chanel;
  return {chanel_main, chanel: isByCard ? 'ผ่อนบัตร' : transferPayee, count};
}
