import {birthDate} from '@/core/lib/dates/birthDate';
import {type FormPart, pickFormParts} from '@/core/lib/files';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {ValueMap} from '@/core/types/form';
import {isRecord} from '@/core/types/records';
import {restoreFullAddressLine} from '../address/addressLine';
import {anotherAddress} from '../address/deliveryAddress';
import type {EditedJob} from '../formAnswers';
import {isCompany} from '../holderName';
import {deliveryParts} from '../step2/motorParts';

/** The names of a job's file fields. Only files that the user has newly selected are uploaded. */
export interface EditedFiles {
  /** Fields that are always sent, as an empty string if the user hasn't selected a new file. */
  documents: readonly string[];
  /** Fields that are only sent if the user has selected a new file. */
  photos: readonly string[];
}

/** Whether the user has picked the file on this device. `PicturePicker` sets `file`, which the server's files lack. */
const isNew = (file: unknown) => isRecord(file) && Boolean(file.file);

const fileParts = (answers: ValueMap, {documents, photos}: EditedFiles): FormPart[] => [
  ...documents.map((ref): FormPart => [ref, isNew(answers[ref]) ? answers[ref] : '']),
  ...pickFormParts(answers, ...photos.filter((ref) => isNew(answers[ref]))),
];

/** Returns the form parts for saving a corrected job. */
export function correctionParts(quo_num: string, answers: EditedJob, files: EditedFiles, isMotor: boolean): FormPart[] {
  const parts: FormPart[] = [
    ['quo_num', quo_num],
    ...fileParts(answers, files),
    ...pickFormParts(answers, 'title', 'name'),
    ['lastname', isCompany(answers) ? '' : answers.lastname],
    ...(isMotor ? pickFormParts(answers, 'id_motor1', 'id_motor2') : []),
    ['sendtype', answers.sendtype],
    ['address', restoreFullAddressLine(answers)],
    ...pickFormParts(answers, 'province', 'zipcode', 'amphoe', 'district'),
    ['birthDate', isCompany(answers) ? '' : birthDate(answers)],
    ['tel', convertFormatToStr(answers.tel)],
    ['id_card', convertFormatToStr(answers.id_card)],
    ...(isMotor ? [['idcar', convertFormatToStr(answers.number_car)] as const] : []),
    ...(answers.sendtype === anotherAddress ? deliveryParts(answers) : []),
  ];
  return parts.map(([name, value]) => [name, value ?? '']);
}
