import {Refusal} from '../http/refusal';
import {payInstallment} from './installments';
import type {Job} from './job';
import type {World} from './world';

/** A request for a payment that is made outside the app, by Thai QR or on a web page for card payments. */
export interface Invoice {
  /**
   * Quotation number, followed by four digits. For example, "0602" is the second of 6 instalments, and "0100" or "0101"
   * is payment in full. The dash of the quotation number may be missing.
   */
  reference: string;
  quo_num: string;
  amount: number;
  way: 'qr' | 'card';
}

/** Finds the job to which a payment reference belongs. The last four digits of a reference describe the instalment. */
export function jobOfReference({jobs}: World, reference: string): Job {
  const plain = reference.replace(/-/g, '');
  const job = jobs.find(({quo_num}) => plain.slice(0, -4) === quo_num.replace(/-/g, ''));
  if (!job) throw new Refusal('ไม่พบรายการชำระเงิน', 404);
  return job;
}

/**
 * Records a payment, either for the sale or for one instalment of a running contract. Also notifies the user to whom
 * the job belongs.
 */
export function recordPayment(world: World, {reference, way}: Pick<Invoice, 'reference' | 'way'>) {
  const job = jobOfReference(world, reference);
  const rows = (job.submitted && job.installments) || [];
  const row = rows.find(({index}) => index === Number(reference.slice(-2)));
  // The app doesn't record QR payments of the last instalment, so that instalment gets the status "success" at once.
  if (row) payInstallment(row, row.index === rows.length ? 'success' : 'tran-succ', {clickbank: 'qrcode'});
  else if (!job.submitted) job.status = 'tran-succ';
  if (way === 'qr') world.tell(job.cuscode, 'ThaiQRnotification', {quo_num: job.quo_num});
  // The event for card payments doesn't contain the quotation number.
  else world.tell(job.cuscode, 'CreditCardSuccess', {});
}
