import type {PaidQuotation, RecordRoutes} from '@/core/navigation/routes';
import type {HolderAnswers, JobRecord} from '@/core/records/job';
import type {DeliveryAddress} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {juristicPerson} from '@/forms/fields/holderTypes';
import {getAddress} from '../address/addressLine';
import {anotherAddress} from '../address/deliveryAddress';
import {isCompany} from '../holderName';
import type {JobLine} from './jobLine';

/**
 * Returns the customer's own phone number for a separate delivery address. If the form asks for the recipient's number,
 * that answer is sent instead.
 */
export const deliveryPhonePatch = ({sendtype, tel}: Partial<JobRecord>): DeliveryAddress =>
  sendtype === anotherAddress ? {tel_new: tel} : {};

/** Whether the policyholder is a company. `answers` contains the answers to the visible fields. */
function isCompanyJob({type_holder, title, data_title_default}: HolderAnswers, answers: ValueMap) {
  if (type_holder === juristicPerson) return true;
  // Forms for groups don't ask for the holder type. Unlike forms for persons, they have no field for a last name.
  const hasLastNameField = 'lastname' in answers;
  return !hasLastNameField && isCompany({title, data_title: data_title_default});
}

/** Returns the route parameters of the job's second step. `answers` contains the answers to the visible fields. */
export function secondStepParams(
  line: JobLine,
  {item, flow, state}: PaidQuotation,
  values: ValueMap,
  answers: ValueMap,
): RecordRoutes['Work2Non'] {
  const formOBJ: ValueMap = {...line.extraAnswers?.(values), address: getAddress(values), ...answers};
  const recordPatch = line.recordPatch?.(values, formOBJ) ?? formOBJ;
  const record: JobRecord = {...state, ...recordPatch, type_holder: values.type_holder};
  if (!isCompanyJob(values, answers)) return {item, flow, state: record, formOBJ};
  // Clears the last name and the year of birth, as the payment record may contain those of the person who asked for the
  // price.
  const companyPatch: Partial<JobRecord> = {lastname: '', birth_year: '', ...answers};
  return {item, flow, state: {...record, ...companyPatch}, formOBJ: {...formOBJ, lastname: ''}};
}
