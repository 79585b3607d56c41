import {birthDate} from '@/core/lib/dates/birthDate';
import type {JobLine} from '../jobLine';
import {miscell} from './miscell';
import {pickAnswers} from './shared';

const parts = ['birth_day', 'birth_month', 'birth_year'];

export const disease: JobLine = {
  ...miscell,
  // Prefers the separate day, month and year of birth in the payment record to its `birthDate`, which `miscell` uses.
  initialAnswers: (job) => ({
    ...miscell.initialAnswers(job),
    ...(birthDate(job.state) && pickAnswers(job.state, parts)),
  }),
};
