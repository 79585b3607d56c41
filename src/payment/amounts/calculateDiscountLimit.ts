import {editFunction} from '@/core/forms/editFunction';
import {loadEngine} from '@/core/forms/handlers/engine';
import {parseBaht, roundToSatang} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';

/**
 * Returns the highest discount that a tele-sales user may give. It is calculated by a JavaScript function that the
 * server sends with the quotation. Returns `undefined` if the sale has no discount, or if the calculation fails.
 */
export async function calculateDiscountLimit(record: PaymentRecord): Promise<number | undefined> {
  const discount = parseBaht(record.discount);
  if (!discount) {
    // Preloads the engine that runs the server's function, as this takes time and the user may enter a discount soon.
    loadEngine().catch(() => {});
    return undefined;
  }
  try {
    const handler = await editFunction(String(record.fnc_dis_tele ?? ''));
    const limit = handler({
      ...record,
      summary_inc_prb: parseBaht(record.amount_inc_prb),
      type_pay: parseBaht(record.type_pay),
      discount,
    });
    const amount = Number.parseFloat(String(limit).replaceAll(',', ''));
    return Number.isFinite(amount) ? roundToSatang(Math.max(amount, 0)) : undefined;
  } catch (failure) {
    console.warn(failure);
    return undefined;
  }
}
