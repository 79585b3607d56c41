import {createHash} from 'node:crypto';
import {Refusal} from '../http/refusal';
import {salesStaff} from '../seed/news';
import type {UploadedFile} from './files';
import type {World} from './world';

/** A refused slip is told as four values: reason, and who can help. */
export const slipRefused = (reason: string) => {
  const [{name, tel, line_ac}] = salesStaff;
  return new Refusal([reason, name, tel, line_ac].join(';'));
};

/** One transfer pays one thing: a quotation, or a later instalment of it. */
export function claimSlip({slips}: World, {data}: UploadedFile, payment: string) {
  const print = createHash('sha256').update(data).digest('hex');
  if ((slips.get(print) ?? payment) !== payment) throw slipRefused('สลิปซ้ำ');
  slips.set(print, payment);
}
