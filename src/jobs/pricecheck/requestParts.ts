import type {FormPart} from '@/core/lib/files';
import {isRecord} from '@/core/types/records';
import type {RequestAnswers} from './requestAnswers';

// The form parts of a price check, in the order that the scripts on the broker's website expect.

const fieldNumbers = [1, 2, 3, 4] as const;

/** Returns the form parts for requesting a code transfer from one insurer. */
export const takeoverParts = (answers: RequestAnswers, order_num: string): FormPart[] => [
  ['model', answers.model],
  ['brand', answers.brand],
  ['carprovince', answers.carprovince],
  ['company1', answers.company],
  ['id_cus', answers.cuscode],
  ['groupsale', answers.group],
  ['idcar', answers.number_car],
  ['textdetail', answers.detail],
  ['ordernumber_final', order_num],
  ['gobalcurrent_cuscode', answers.cuscode],
  ...fieldNumbers.map((n): FormPart => [`filUpload${n}`, answers[`file_attach${n}`]]),
];

/**
 * Returns the form parts for requesting new cover from up to four insurers. Leaves out insurers without a selected
 * class of cover.
 */
export function newWorkParts(answers: RequestAnswers, order_num: string): FormPart[] {
  const insurerNumbers = fieldNumbers.filter((n) => answers[`company${n}`] && answers[`type_company${n}`]);
  return [
    ['model', answers.model],
    ['brand', answers.brand],
    ['carprovince_n', answers.carprovince],
    ['id_cus_n', answers.cuscode],
    ['groupsale_n', answers.group],
    ['idcar_n', answers.number_car],
    ['nocar_n', answers.idcar],
    ['textdetail_n', answers.detail],
    ['ordernumber_final', order_num],
    ['gobalcurrent_cuscode', answers.cuscode],
    ['type_driver_n', answers.type_driver],
    ['type_camera_n', answers.type_camera],
    ['type_addon_n', answers.type_addOn],
    ...insurerNumbers.map((n): FormPart => [`company${n}_n`, answers[`company${n}`]]),
    ...insurerNumbers.map((n): FormPart => [`typeins${n}_n`, answers[`type_company${n}`]]),
    ...fieldNumbers.map((n): FormPart => [`filUpload${n}_n`, answers[`file_attach${n}`]]),
    ['filUpload_driver_1_n', answers.file_driver1],
    ['filUpload_driver_2_n', answers.file_driver2],
    ['filUpload_camera_1_n', answers.file_camera],
    ['filUpload_addon_1_n', answers.file_addon],
  ];
}

/**
 * Whether the website has accepted a price check: the response has the status "success". If `needsStatus` is `false`,
 * the status may be missing, but the response can't be empty.
 */
export function isRequestAccepted(response: unknown, needsStatus: boolean): boolean {
  const status = isRecord(response) ? response.status : undefined;
  return status || needsStatus ? status === 'success' : Boolean(response);
}
