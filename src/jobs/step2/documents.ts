import {RENEWED_WORK, TAKEN_OVER_WORK} from '@/constants/jobs/workTypes';
import {settings} from '@/core/config';
import {isEmptyAnswer} from '@/core/forms/empty';
import type {JobRecord} from '@/core/records/job';
import type {FormField, ValueMap} from '@/core/types/form';
import {withFields} from '@/forms/fields/withFields';
import {form_work_4, form_work_old} from '@/forms/jobs/job';

export const isGovernmentOfficer = ({gpf_info}: JobRecord) => Number(gpf_info?.is_go) === 1;

/** The document tiles of a job. */
export function documentTiles({type_work}: JobRecord): readonly FormField[] {
  if (type_work === RENEWED_WORK) return form_work_old;
  return type_work === TAKEN_OVER_WORK ? withFields(form_work_4, {img_old_ins: {label: 'กรมธรรม์เดิม *'}}) : form_work_4;
}

/** Whether a job has the documents without which it can't be handed in. */
export function hasDocuments(job: JobRecord, answers: ValueMap): boolean {
  if (job.type_work === RENEWED_WORK) return true;
  const isAttached = (ref: string) => !isEmptyAnswer(answers[ref]);
  const required = ['img_idcard'];
  if (isGovernmentOfficer(job)) required.push('img_government_officer_card');
  if (job.type_work === TAKEN_OVER_WORK) required.push('img_old_ins');
  return required.every(isAttached) && ['img_copy_car', 'img_old_ins'].some(isAttached);
}

export const EXAMPLE_ID_CARD = `${settings.fileStore}/public/example_idcard2.jpg`;

const ownExamples: Record<string, string> = {ไทยศรีประกันภัย: 'carcap-thaisri', เอเชียประกันภัย: 'carcap-asia'};

/** How an insurer wants the car to be photographed. */
export const exampleCarPhoto = (company = '') =>
  `${settings.webSite}/fileagent/campaign/${ownExamples[company] ?? 'carcap'}.jpg`;
