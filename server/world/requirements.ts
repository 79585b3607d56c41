import type {PolicyFacts} from '@/core/records/policy';
import {insurers, SOMPO} from '../seed/insurers';
import type {Account} from './account';
import type {Job} from './job';

/** Insurers that accept a non-motor job without the customer's drawn signature. */
export const withoutSignature = [insurers[1].name];

/** Whether the application form must be attached to a non-motor job. Only health insurance requires it. */
export const needsAttachedApplicationForm = ({type_insure}: PolicyFacts) =>
  ['HEALTH', 'ประกันสุขภาพ'].includes(type_insure ?? '');

/** The form field of a required file, and the file's name for error messages. */
type NeededFile = [part: string, name: string];

const registration: Record<string, NeededFile> = {
  HOME: ['img_home_regis', 'ทะเบียนบ้าน'],
  RISK: ['img_home_regis', 'ทะเบียนบ้าน'],
  TRANS: ['img_trans_regis', 'รายการจดทะเบียนรถ'],
};

/**
 * Returns the documents that must be attached to a life insurance job. Renewals, i.e. jobs with `bill_exp`, need none.
 */
function lifeFiles({type_status, sign_method, bill_exp, bill_idcard}: Job) {
  const isKeyed = type_status === 'key';
  const files: NeededFile[] = [];
  if (bill_exp || (sign_method === 'online' && !isKeyed)) return files;
  if (isKeyed) files.push(['applicant', 'ใบคำขอเอาประกัน'], ['quotation', 'ใบเสนอขาย']);
  if (!bill_idcard) files.push(['img_idcard', 'บัตรประชาชน']);
  return files;
}

/** Returns the files that a job must include. */
export function neededFiles(job: Job, {profile}: Account): NeededFile[] {
  const {flow, company} = job;
  if (flow === 'LIFE') return lifeFiles(job);
  if (profile.isKVX && flow === 'PA' && company === SOMPO) return [];
  const files: NeededFile[] = [['img_idcard', 'บัตรประชาชน']];
  if (registration[flow]) files.push(registration[flow]);
  if (needsAttachedApplicationForm(job)) files.push(['img_request', 'ใบคำขอ']);
  if (!withoutSignature.includes(String(company))) files.push(['sign_beneficiary', 'ลายมือชื่อผู้เอาประกันภัย']);
  return files;
}
