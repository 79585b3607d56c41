import {createHash} from 'node:crypto';
import {Refusal} from '../http/refusal';
import {salesStaff} from '../seed/news';
import type {UploadedFile} from './files';
import type {World} from './world';

/**
 * Creates the error for a refused payment slip. Its message contains four values: the reason, and the name, phone
 * number and chat link of a member of staff who can help.
 */
export const slipRefused = (reason: string) => {
  const [{name, tel, line_ac}] = salesStaff;
  return new Refusal([reason, name, tel, line_ac].join(';'));
};

/**
 * Assigns a transfer slip to a payment, i.e. a quotation or one of its later instalments. Throws if the slip was
 * already used for another payment.
 */
export function claimSlip({slips}: World, {data}: UploadedFile, payment: string) {
  const print = createHash('sha256').update(data).digest('hex');
  if ((slips.get(print) ?? payment) !== payment) throw slipRefused('สลิปซ้ำ');
  slips.set(print, payment);
}
