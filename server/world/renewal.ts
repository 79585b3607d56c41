import type {Job} from './job';
import type {World} from './world';

/** Whether a policy has been renewed. Until that is paid, a quotation may still come to nothing. */
export const isRenewed = ({jobs}: World, quo_num: unknown): boolean =>
  jobs.some((job) => !!quo_num && job.quo_num_old === quo_num && (job.submitted || job.status === 'tran-succ'));

const lasting = [
  'address',
  'district',
  'amphoe',
  'province',
  'zipcode',
  'birthDate',
  'id_motor1',
  'id_motor2',
] as const satisfies readonly (keyof Job)[];

/** What a renewal takes over from the policy that ends, as far as that has it: nobody is asked for it again. */
export function lastingOf({jobs}: World, quo_num: unknown): Partial<Job> {
  const ended = jobs.find((job) => job.quo_num === quo_num);
  return Object.fromEntries(lasting.flatMap((key) => (ended?.[key] ? [[key, ended[key]]] : [])));
}
