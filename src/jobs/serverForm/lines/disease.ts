import type {JobLine} from '../jobLine';
import {answersFrom} from './known';
import {miscell} from './miscell';
import {beginPerson} from './person';

export const disease: JobLine = {
  ...miscell,
  // These quotations hold the parts of the birth date by themselves.
  begin: (job) => ({...beginPerson(job), ...answersFrom(job.state, ['birth_day', 'birth_month', 'birth_year'])}),
};
