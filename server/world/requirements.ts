import type {OpenRecord} from '@/core/types/records';
import {insurers, SOMPO} from '../seed/insurers';
import type {Account} from './account';
import type {Job} from './job';

/** The insurers that take a non-motor job without a drawn signature. */
export const withoutSignature = [insurers[1].name];

/** Whether the insurer wants its application form on paper. */
export const wantsApplication = ({type_insure}: OpenRecord) => ['HEALTH', 'ประกันสุขภาพ'].includes(type_insure);

const registration: Record<string, [part: string, name: string]> = {
  HOME: ['img_home_regis', 'ทะเบียนบ้าน'],
  RISK: ['img_home_regis', 'ทะเบียนบ้าน'],
  TRANS: ['img_trans_regis', 'รายการจดทะเบียนรถ'],
};

/** A plan from outside the packages comes with its papers. Who signed online or renews has shown all there is. */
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

/** The files without which a job is refused: their parts, and the names by which a message calls them. */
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
