import type {SignedCall} from '../http/routes';

/** The required parameter of endpoints for a single job, with its name in error messages. */
export const QUOTATION = {quo_num: 'เลขที่ใบเสนอราคา'};

/** Returns the job whose quotation number is in the request. Throws if the user has no such job. */
export const requestedJob = ({body, query, world, user}: SignedCall<{quo_num?: string}>) =>
  world.jobOf(body.quo_num ?? query.quo_num, user);
