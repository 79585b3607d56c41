import type {PolicyFacts} from '@/core/records/policy';
import {insurers, SOMPO} from '../seed/insurers';
import type {Account} from './account';
import type {Job} from './job';

/** Insurers that accept a non-motor job without the customer's drawn signature. */
export const withoutSignature = [insurers[1].name];

/** Whether the application form must be attached to a non-motor job. Only health insurance requires it. */
export const wantsApplication = ({type_insure}: PolicyFacts) => ['HEALTH', 'ประกันสุขภาพ'].includes(type_insure ?? '');

const registration: Record<string, [part: string, name: string]> = {
  HOME: ['img_home_regis', 'ทะเบียนบ้าน'],
  RISK: ['img_home_regis', 'ทะเบียนบ้าน'],
  TRANS: ['img_trans_regis', 'รายการจดทะเบียนรถ'],
};

/**
 * Returns the documents that must be attached to a life insurance job. Renewals, i.e. jobs with `bill_exp`, need none.
 */
function lifeFiles({type_status, sign_method, bill_exp, bill_idcard}: Job): [string, string][] {
  const isKeyed = type_status === 'key';
  if (bill_exp || (sign_method === 'online' && !isKeyed)) return [];
  return [
    ...(isKeyed
      ? ([
          ['applicant', 'ใบคำขอเอาประกัน'],
          ['quotation', 'ใบเสนอขาย'],
        ] as [string, string][])
      : []),
    ...(bill_idcard ? [] : ([['img_idcard', 'บัตรประชาชน']] as [string, string][])),
  ];
}

/** Returns the files that a job must include: the form field of each file, and its name for error messages. */
export function neededFiles(job: Job, {profile}: Account): [part: string, name: string][] {
  const {flow, company} = job;
  if (flow === 'LIFE') return lifeFiles(job);
  if (profile.isKVX && flow === 'PA' && company === SOMPO) return [];
  const files: [string, string][] = [['img_idcard', 'บัตรประชาชน']];
  if (registration[flow]) files.push(registration[flow]);
  if (wantsApplication(job)) files.push(['img_request', 'ใบคำขอ']);
  if (!withoutSignature.includes(String(company))) files.push(['sign_beneficiary', 'ลายมือชื่อผู้เอาประกันภัย']);
  return files;
}
