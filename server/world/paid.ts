import {Refusal} from '../http/refusal';
import {payInstallment} from './installments';
import type {Job} from './job';
import type {World} from './world';

/** A request for money that the customer answers outside the app. */
export interface Invoice {
  /** Quotation number without dashes, instalment count and number. */
  reference: string;
  quo_num: string;
  amount: number;
  way: 'qr' | 'card';
}

/** The job to which a payment reference belongs. References end in four digits of instalments. */
export function jobOfReference({jobs}: World, reference: string): Job {
  const plain = reference.replace(/-/g, '');
  const job = jobs.find(({quo_num}) => plain.slice(0, -4) === quo_num.replace(/-/g, ''));
  if (!job) throw new Refusal('ไม่พบรายการชำระเงิน', 404);
  return job;
}

/** The customer has paid: the sale is settled, or the named instalment of a running contract. */
export function settle(world: World, {reference, way}: Pick<Invoice, 'reference' | 'way'>) {
  const job = jobOfReference(world, reference);
  const rows = (job.submitted && job.installments) || [];
  const row = rows.find(({index}) => index === Number(reference.slice(-2)));
  // With the last one the app sends the delivery address alone.
  if (row) payInstallment(row, row.index === rows.length ? 'success' : 'tran-succ', {clickbank: 'qrcode'});
  else if (!job.submitted) job.status = 'tran-succ';
  if (way === 'qr') world.tell(job.cuscode, 'ThaiQRnotification', {quo_num: job.quo_num});
  // This notice doesn't say which sale was paid.
  else world.tell(job.cuscode, 'CreditCardSuccess', {});
}
