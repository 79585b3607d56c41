import type {Job} from './job';
import type {World} from './world';

/** Whether a policy has been renewed: there is a paid quotation or a submitted job for its renewal. */
export const isRenewed = ({jobs}: World, quo_num: unknown): boolean =>
  jobs.some((job) => !!quo_num && job.quo_num_old === quo_num && (job.submitted || job.status === 'tran-succ'));

const carriedOverKeys = [
  'address',
  'district',
  'amphoe',
  'province',
  'zipcode',
  'birthDate',
  'id_motor1',
  'id_motor2',
] as const satisfies readonly (keyof Job)[];

/** Returns the data that is copied from the previous policy to its renewal. */
export function carriedOverData({jobs}: World, quo_num: unknown): Partial<Job> {
  const previous = jobs.find((job) => job.quo_num === quo_num);
  return Object.fromEntries(carriedOverKeys.flatMap((key) => (previous?.[key] ? [[key, previous[key]]] : [])));
}
