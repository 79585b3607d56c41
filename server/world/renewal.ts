import type {World} from './world';

/** Whether a policy has been renewed. Until that is paid, a quotation may still come to nothing. */
export const isRenewed = ({jobs}: World, quo_num: unknown): boolean =>
  jobs.some((job) => !!quo_num && job.quo_num_old === quo_num && (job.submitted || job.status === 'tran-succ'));
