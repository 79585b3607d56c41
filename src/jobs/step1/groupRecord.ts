import type {JobRecord} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import {addressPatch} from '@/forms/fields/address';
import {juristicPerson} from '@/forms/fields/holder';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {anotherAddress, deliveryPatchFromProfileIfEmpty} from '../address/deliveryAddress';
import type {Step1Answers} from '../formAnswers';
import {insuredBeforeAnswer} from '../insuredBeforeAnswer';
import {holderPatchForNewType, initialHolderAnswers, type PaidJob} from './policyHolder';

/** Returns the initial answers of the form for group insurance. */
export const initialGroupAnswers = (job: PaidJob): Step1Answers => ({
  quetions1: insuredBeforeAnswer(job.record),
  ...initialHolderAnswers(job),
});

/** Returns how a new answer changes the form. For example, a new postcode also changes the district. */
export function groupJobPatch(change: FieldChange, job: PaidJob, answers: Step1Answers): Step1Answers | undefined {
  const {ref, value} = change;
  if (ref === 'sendtype')
    return value === anotherAddress ? deliveryPatchFromProfileIfEmpty('address_new', answers, job.table) : undefined;
  if (ref !== 'type_holder') return addressPatch(job.table, change, answers);
  if (value === answers.type_holder) return undefined;
  // The title starts empty, unless this holder type had one before. Only motor jobs prefill the title of a company.
  return {...holderPatchForNewType(value, job, answers), title: answers.holders?.[String(value)]?.title ?? ''};
}

/**
 * Keys of answers that aren't passed to the second step of the job. Only the form needs them, or the second step uses
 * the value in the payment record instead.
 */
const omittedKeys = new Set([
  'type',
  'data_role',
  'arr_personal',
  'data_year',
  'data_day',
  'data_month',
  'data_amphoes',
  'data_districts',
  'data_provinces',
  'data_provinces_new',
  'data_title',
  'person_index',
  'data_carreer',
  'holders',
  'property_inside_ins_sum_insured',
  'building_ins_sum_insured',
]);

/** Returns the record that is passed to the second step of the job. */
export function groupJobRecord(record: PaymentRecord, answers: Step1Answers): JobRecord {
  const passedAnswers = Object.fromEntries(Object.entries(answers).filter(([key]) => !omittedKeys.has(key)));
  const job: JobRecord = {...record, ...passedAnswers};
  return answers.type_holder === juristicPerson ? {...job, lastname: ''} : job;
}
