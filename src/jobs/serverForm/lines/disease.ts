import {birthDate} from '@/core/lib/dates/birthDate';
import type {JobLine} from '../jobLine';
import {pickAnswers} from './known';
import {miscell} from './miscell';

const parts = ['birth_day', 'birth_month', 'birth_year'];

export const disease: JobLine = {
  ...miscell,
  // Quotations of the price check hold the parts of the birth date by themselves, those that were keyed in the whole.
  initialAnswers: (job) => ({
    ...miscell.initialAnswers(job),
    ...(birthDate(job.state) && pickAnswers(job.state, parts)),
  }),
};
