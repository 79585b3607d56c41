import {flattenRows} from '@/core/forms/fields';
import {birthDate} from '@/core/lib/dates/birthDate';
import {type FormPart, pickFormParts} from '@/core/lib/files';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {JobRecord, NamedDriver} from '@/core/records/job';
import type {DeliveryAddress} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {form_file_car_research, form_work_4, form_work_5, form_work_gpf, form_work_old} from '@/forms/jobs/job';
import {driverForm} from '@/forms/motor/drivers';
import {anotherAddress} from '../address/deliveryAddress';
import {birthDateUnlessCompany, lastNameUnlessCompany} from '../holderName';
import {remainingParts} from '../remainingParts';
import {motorCards} from '../step1/motorCards';
import {parseNamedDrivers} from '../step1/namedDrivers';

/** The tiles to which the user attaches documents. The documents are sent in this order. */
const tiles = [...form_work_4, ...form_work_gpf, ...form_file_car_research, ...form_work_old];
const documents = new Set(flattenRows(tiles).map(({ref = ''}) => ref));

const carPhotos = flattenRows(form_work_5);

function driverEntry(job: ValueMap, {idx}: NamedDriver): OpenRecord {
  const prefix = `driver${idx}_`;
  const {birth_day, birth_month, birth_year, ...answers} = Object.fromEntries(
    flattenRows(driverForm(idx)).map(({ref = ''}) => [ref.slice(prefix.length), job[ref]]),
  );
  return {
    idx,
    ...answers,
    img_driverLicense: answers.img_driverLicense || undefined,
    birthDate: birthDate(job, prefix),
  };
}

/** Returns the form parts for a delivery address that differs from the address on the policy. */
export const deliveryParts = (job: DeliveryAddress): FormPart[] => [
  ['nameaddressnew', job.name_new],
  ['addressnew', job.address_new],
  ['provincenew', job.province_new],
  ['amphoenew', job.amphoe_new],
  ['districtnew', job.district_new],
  ['zipcodenew', job.zipcode_new],
  ['telnew', convertFormatToStr(job.tel_new)],
];

/**
 * Returns the data, documents and photos of a motor job as parts of a multipart form. A single car photo is sent with
 * an empty second one, as the server only reads two or more photos as a list.
 */
export function motorParts(job: JobRecord, answers: ValueMap): FormPart[] {
  const drivers = parseNamedDrivers(job.drivers).map((driver) => driverEntry(job, driver));
  const photos = carPhotos.map(({ref = ''}) => answers[ref]).filter(Boolean);
  const texts: FormPart[] = [
    ...pickFormParts(job, 'quo_num', 'quo_num_old', 'title', 'name'),
    ['lastname', lastNameUnlessCompany(job)],
    ['date_warranty', job.date_warranty],
    ['tel', convertFormatToStr(job.tel)],
    ['id_card', convertFormatToStr(job.id_card)],
    ['idcar', convertFormatToStr(job.idcar)],
    ...pickFormParts(job, 'address', 'province', 'amphoe', 'district', 'zipcode', 'id_motor1', 'id_motor2', 'sendtype'),
    ...pickFormParts(job, 'carprovince', 'chanel_main'),
    ...pickFormParts(answers, ...documents),
    ...pickFormParts(job, 'bill_exp', 'coupon_addon', 'code_show'),
    ['remark_send', answers.remark_send],
    ['birthDate', birthDateUnlessCompany(job)],
    ['driversAll', JSON.stringify(drivers)],
    ...(job.sendtype === anotherAddress ? deliveryParts(job) : []),
  ];
  const {holder, address, car} = motorCards(job);
  const parts: FormPart[] = [
    ...texts,
    ...remainingParts([holder, address, car], job, texts),
    ...photos.map((photo): FormPart => ['img_car', photo]),
    ...drivers.map(({img_driverLicense}): FormPart => ['img_driverLicense', img_driverLicense]),
    ...(photos.length === 1 ? [['img_car', ''] as const] : []),
  ];
  return parts.map(([name, value]) => [name, value ?? '']);
}
