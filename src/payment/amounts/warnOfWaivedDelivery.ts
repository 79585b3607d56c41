import type {PaymentChange, Warn} from './calPayment';

/**
 * Tells why a delivery with a fee comes back as a free one. The fee is paid out of what the sale earns.
 * @param lowEarningsMessage what those are told who earn too little, if anything. Who earns nothing is told when they choose it.
 */
export function warnOfWaivedDelivery(
  {key}: PaymentChange,
  earns: boolean,
  lowEarningsMessage: string | undefined,
  warn: Warn,
  free = 'ปกติ',
) {
  if (earns && lowEarningsMessage) warn(lowEarningsMessage);
  if (earns || key !== 'chanel_trans') return;
  warn(`จัดส่งได้เพียงรูปแบบ${free}เท่านั้น`);
  warn('เนื่องจากใบเสนอราคานี้ไม่รวมค่าจัดส่ง');
}
