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
 * Marks a transfer slip as used for a payment. Throws if the slip was already used for a different payment.
 * @param payment the quotation number; for later instalments, also their number, such as "KV2612-00001 2"
 */
export function claimSlip({slips}: World, {data}: UploadedFile, payment: string) {
  const hash = createHash('sha256').update(data).digest('hex');
  if ((slips.get(hash) ?? payment) !== payment) throw slipRefused('สลิปซ้ำ');
  slips.set(hash, payment);
}
