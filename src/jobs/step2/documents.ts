import {RENEWED_WORK, TAKEN_OVER_WORK} from '@/constants/jobs/workTypes';
import {settings} from '@/core/config';
import {isSet} from '@/core/forms/given';
import {findMissingAnswer, findMissingByKeys, type Missing} from '@/core/forms/missing';
import type {JobRecord} from '@/core/records/job';
import type {FormField, ValueMap} from '@/core/types/form';
import {overrideFields} from '@/forms/fields/overrideFields';
import {form_work_4, form_work_gpf, form_work_old} from '@/forms/jobs/job';

export const isGovernmentOfficer = ({gpf_info}: JobRecord) => isSet(gpf_info?.is_go);

/** Returns the tiles to which the user attaches a job's documents. */
export function documentTiles({type_work}: JobRecord): readonly FormField[] {
  if (type_work === RENEWED_WORK) return form_work_old;
  return type_work === TAKEN_OVER_WORK
    ? overrideFields(form_work_4, {img_old_ins: {label: 'กรมธรรม์เดิม *'}})
    : form_work_4;
}

/**
 * Returns the keys of the required documents: the ID card, and the car's registration book or the old policy. A code
 * transfer always requires the old policy. A renewal requires no documents. Correcting a submitted job also requires
 * these documents. So don't add any that earlier jobs may lack: mark their tiles as required instead.
 */
export function requiredDocuments(type_work: string | undefined, {img_old_ins}: ValueMap): string[] {
  if (type_work === RENEWED_WORK) return [];
  return ['img_idcard', type_work === TAKEN_OVER_WORK || img_old_ins ? 'img_old_ins' : 'img_copy_car'];
}

/** Returns the first missing document: one of `requiredDocuments`, or one whose tile is marked as required. */
export function findMissingDocument(job: JobRecord, answers: ValueMap): Missing | undefined {
  const {type_work} = job;
  const requiredKeys = requiredDocuments(type_work, answers);
  if (type_work !== RENEWED_WORK && isGovernmentOfficer(job)) requiredKeys.push('img_government_officer_card');
  // The message asks for the registration book or the old policy, as either is sufficient.
  const tiles = overrideFields(documentTiles(job), {img_copy_car: {label: 'สำเนารถ หรือกรมธรรม์เดิม'}});
  return findMissingByKeys(requiredKeys, [...tiles, ...form_work_gpf], answers) ?? findMissingAnswer(tiles, answers);
}

export const EXAMPLE_ID_CARD = `${settings.fileStore}/public/example_idcard2.jpg`;

const examplesByInsurer: Record<string, string> = {ไทยศรีประกันภัย: 'carcap-thaisri', เอเชียประกันภัย: 'carcap-asia'};

/** Returns the URL of an image that shows how to photograph the car for the insurer. */
export const exampleCarPhoto = (company = '') =>
  `${settings.webSite}/fileagent/campaign/${examplesByInsurer[company] ?? 'carcap'}.jpg`;
