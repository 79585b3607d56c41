import {birthDate} from '@/core/lib/dates/birthDate';
import type {JobLine} from '../jobLine';
import {miscell} from './miscell';
import {pickAnswers} from './shared';

export const disease: JobLine = {
  ...miscell,
  // Uses the day, month and year of birth in the payment record, if it contains them, instead of its `birthDate`.
  initialAnswers: (job) => ({
    ...miscell.initialAnswers(job),
    ...(birthDate(job.state) && pickAnswers(job.state, ['birth_day', 'birth_month', 'birth_year'])),
  }),
};
