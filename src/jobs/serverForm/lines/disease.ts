import {birthDate} from '@/core/lib/dates/birthDate';
import type {JobLine} from '../jobLine';
import {pickAnswers} from './known';
import {miscell} from './miscell';

const parts = ['birth_day', 'birth_month', 'birth_year'];

export const disease: JobLine = {
  ...miscell,
  // Uses the separate day, month and year of birth that quotations from the price search contain. Manually entered
  // quotations only contain the whole date, which `miscell` splits.
  initialAnswers: (job) => ({
    ...miscell.initialAnswers(job),
    ...(birthDate(job.state) && pickAnswers(job.state, parts)),
  }),
};
