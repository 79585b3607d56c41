import {Refusal} from '../http/refusal';
import type {Job} from './job';
import type {World} from './world';

/** The sale with which a policy is renewed, as far as it has come. */
export const renewalIn = ({jobs}: World, quo_num: unknown): Job | undefined =>
  jobs.find((job) => quo_num && job.quo_num_old === quo_num && job.status !== 'un-active');

/** Until then a quotation may still come to nothing. */
export const isPaid = (job?: Job) => !!job && (job.submitted || job.status === 'tran-succ');

/** Refuses a second renewal of a policy. */
export function checkRenewal(world: World, quo_num: unknown) {
  const begun = renewalIn(world, quo_num);
  if (isPaid(begun)) throw new Refusal('กรมธรรม์นี้ต่ออายุแล้ว');
  if (begun) throw new Refusal(`มีใบเสนอราคาต่ออายุอยู่แล้ว\nเลขที่ ${begun.quo_num}\nกรุณาชำระเงิน หรือลบก่อนออกใหม่`);
}
