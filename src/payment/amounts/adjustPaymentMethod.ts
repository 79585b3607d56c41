import {isSet} from '@/core/forms/given';
import {
  isByInstalments,
  isCardInstalments,
  isUnknownChannel,
  type PayChannel,
  type Payee,
} from '@/core/lib/payment/channels';
import {isInstalmentCount, NET_OF_COMMISSION, parseBaht} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption} from '@/core/types/form';
import type {PaymentChange, Warn} from './calPayment';

/** How a sale is paid: the user's choices, corrected to what the sale and its commission allow. */
export interface PayTerms {
  chanel_main: PayChannel | '';
  chanel: Payee | '';
  /** 0 for payment in full, 1 for payment net of commission, otherwise the number of instalments. */
  count: number;
}

/** The number of instalments that a sale allows (0 for none), and messages that say why it is lower than requested. */
export interface AllowedInstalments {
  count: number;
  warnings: readonly string[];
}

interface PayLimits {
  /** Whether the commission can be deducted from the price. */
  canBeNet?: boolean;
  /** Returns the requested number of instalments, or a lower number that the sale allows. */
  limitInstalments: (requestedCount: number) => AllowedInstalments;
  /** Numbers of instalments that can be preselected. Without them, 3 instalments are preselected. */
  offered?: readonly FieldOption[];
}

/** Shown if the user chooses payment net of commission where it isn't possible. */
export const NET_PAYMENT_REFUSED = 'ไม่สามารถเลือก จ่ายหักคอมได้';

export const noInstalmentsMessage = ({company = ''}: PaymentRecord) => `${company} ไม่สามารถผ่อนได้`;

/**
 * Returns the number of instalments to preselect: at most the quoted number, but at least 3. Returns 3 if a previous
 * policy of the car was cancelled because of a debt.
 */
function preselectedCount({candidate, quotedFigures}: PaymentChange, offered: readonly FieldOption[]): number {
  const most = isSet(candidate.IdCarCheck) ? 3 : quotedFigures.quoted_type_pay;
  return Math.max(3, ...offered.map(({value}) => Number(value)).filter((count) => count <= most));
}

/** Returns the number of instalments that the user has selected, or the preselected number. */
function requestedCount(change: PaymentChange, offered: readonly FieldOption[]): number {
  const {candidate, key} = change;
  const selected = parseBaht(candidate.type_pay);
  const count = isInstalmentCount(selected) ? selected : preselectedCount(change, offered);
  // When the user changes to instalments by card, any number other than 3, 6 or 10 becomes 3.
  const isChangeToCard = key === 'chanel_main' && isCardInstalments(candidate.chanel_main);
  return isChangeToCard && ![3, 6, 10].includes(count) ? 3 : count;
}

/** Returns how the sale is paid after a change. */
export function adjustPaymentMethod(
  change: PaymentChange,
  {canBeNet = false, limitInstalments, offered = []}: PayLimits,
  warn: Warn,
): PayTerms {
  const {chanel_main = '', chanel = '', type_pay} = change.candidate;
  const isNewMethod = change.key === 'chanel_main';

  // Only the server can have set this method, for a paid or pending sale. The app can't tell which terms it allows.
  if (isUnknownChannel(chanel_main)) return {chanel_main, chanel, count: parseBaht(type_pay)};

  if (!isByInstalments(chanel_main)) {
    const isNet = parseBaht(type_pay) === NET_OF_COMMISSION;
    if (isNet && canBeNet) return {chanel_main, chanel: 'เข้าคูฟ', count: NET_OF_COMMISSION};
    if (isNet) warn(NET_PAYMENT_REFUSED);
    return {chanel_main, chanel: isNewMethod ? 'เข้าคูฟ' : chanel, count: 0};
  }

  const {count, warnings} = limitInstalments(requestedCount(change, offered));
  warnings.forEach(warn);
  if (!count) return {chanel_main: 'โอนเงิน', chanel: 'เข้าคูฟ', count: 0};
  if (isCardInstalments(chanel_main)) return {chanel_main, chanel: 'ผ่อนบัตร', count};
  return {chanel_main, chanel: isNewMethod ? 'ผ่อนโอน' : chanel, count};
}
