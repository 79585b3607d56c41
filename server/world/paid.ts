import {Refusal} from '../http/refusal';
import {payInstallment} from './installments';
import type {Job} from './job';
import type {World} from './world';

/** A pending payment by Thai QR code, or by card on the payment web page. */
export interface Invoice {
  /**
   * The quotation number, with or without its dash, and four digits: "0602" for the second of 6 instalments, "0100" or
   * "0101" for payment in full.
   */
  reference: string;
  quo_num: string;
  amount: number;
  way: 'qr' | 'card';
}

/** Finds a job by the quotation number in a payment reference. */
export function jobOfReference({jobs}: World, reference: string): Job {
  const plain = reference.replace(/-/g, '');
  const job = jobs.find(({quo_num}) => plain.slice(0, -4) === quo_num.replace(/-/g, ''));
  if (!job) throw new Refusal('ไม่พบรายการชำระเงิน', 404);
  return job;
}

/** Records a payment for a sale or an instalment, and notifies the user who created the job. */
export function recordPaymentAndNotifyUser(world: World, {reference, way}: Pick<Invoice, 'reference' | 'way'>) {
  const job = jobOfReference(world, reference);
  const rows = (job.submitted && job.installments) || [];
  const row = rows.find(({index}) => index === Number(reference.slice(-2)));
  // Only the last instalment is complete now. For the others, the app still has to send the payment details.
  if (row) payInstallment(row, row.index === rows.length ? 'success' : 'tran-succ', {clickbank: 'qrcode'});
  else if (!job.submitted) job.status = 'tran-succ';
  if (way === 'qr') world.tell(job.cuscode, 'ThaiQRnotification', {quo_num: job.quo_num});
  // The event for card payments doesn't contain the quotation number.
  else world.tell(job.cuscode, 'CreditCardSuccess', {});
}
