import {SOMPO} from '@/constants/insurers';
import {isAbroad} from '@/core/forms/journey';
import {findMissingByKeys} from '@/core/forms/missing';
import type {JobRecord} from '@/core/records/job';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {FormField, ValueMap} from '@/core/types/form';
import {overrideFields} from '@/forms/fields/overrideFields';
import {form_work_non_file, form_work_non_home, form_work_non_trans} from '@/forms/nonmotor/nonMotor';

interface Documents {
  tiles: readonly FormField[];
  required: readonly string[];
  /** Label of the tile for the first page of the application form. */
  application: string;
}

const property: Documents = {
  tiles: form_work_non_home,
  required: ['img_home_regis', 'img_idcard'],
  application: 'ใบคำขอ1',
};
const transport: Documents = {
  tiles: form_work_non_trans,
  required: ['img_trans_regis', 'img_idcard'],
  application: 'ใบคำขอ',
};
const person: Documents = {tiles: form_work_non_file, required: ['img_idcard'], application: 'ใบคำขอ'};

const documents: Record<NonMotorFlow, Documents> = {
  HOME: property,
  RISK: property,
  PA: person,
  TRANS: transport,
  TRAVEL: person,
  HEALTH: person,
  DISEASE: person,
  MISCELL: person,
  GROUP: person,
};

/**
 * Returns the tiles to which the user attaches a job's documents. `isReqCover` marks the application form as required.
 */
export function nonMotorDocumentTiles(flow: NonMotorFlow, job: JobRecord, isReqCover: boolean): readonly FormField[] {
  const {tiles, application} = documents[flow];
  return overrideFields(tiles, {
    img_request1: {label: isReqCover ? `${application} *` : application},
    img_idcard: flow === 'TRAVEL' && isAbroad(job) && {label: 'พาสปอร์ต *'},
  });
}

/** Returns the first required document that is missing. */
export const findMissingNonMotorDocument = (
  flow: NonMotorFlow,
  answers: ValueMap,
  tiles: readonly FormField[],
  isReqCover: boolean,
) => findMissingByKeys([...documents[flow].required, ...(isReqCover ? ['img_request1'] : [])], tiles, answers);

/**
 * Whether the job needs neither documents nor a signature. `true` only for accident insurance of one insurer, sold by
 * tele-sales staff.
 */
export const needsNoDocumentsOrSignature = (flow: NonMotorFlow, {company}: JobRecord, isKVX: boolean): boolean =>
  isKVX && flow === 'PA' && company === SOMPO;
