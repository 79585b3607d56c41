import {birthDate} from '@/core/lib/dates/birthDate';
import {type FormPart, pickFormParts, toFormParts} from '@/core/lib/files';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {JobRecord} from '@/core/records/job';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {ValueMap} from '@/core/types/form';
import {getAddressNew} from '../address/addressLine';
import {anotherAddress} from '../address/deliveryAddress';
import {birthDateUnlessCompany, lastNameUnlessCompany} from '../holderName';
import {remainingParts} from '../remainingParts';
import {groupJobCards} from '../step1/groupCards';

interface NonMotorJob {
  flow: NonMotorFlow;
  job: JobRecord;
  /** The answers to the insurer's form in the first step of the job. Empty for group insurance. */
  formOBJ: ValueMap;
  /** The answers from the second step of the job. */
  answers: ValueMap;
}

const contactParts = (job: JobRecord): FormPart[] => [
  ['tel', convertFormatToStr(job.tel)],
  ['id_card', convertFormatToStr(job.id_card)],
];

/** Returns a group insurance job as parts of a multipart form. */
function groupParts({flow, job, answers}: NonMotorJob): FormPart[] {
  const parts: FormPart[] = [
    ['flow', flow],
    ...pickFormParts(job, 'quo_num', 'title', 'name'),
    ['lastname', lastNameUnlessCompany(job)],
    ...pickFormParts(job, 'coupon_addon', 'code_show'),
    ...contactParts(job),
    ...pickFormParts(job, 'address', 'province', 'amphoe', 'district', 'zipcode', 'sendtype', 'chanel_main'),
    ...pickFormParts(answers, 'img_idcard', 'img_home_regis', 'img_old_ins', 'img_other', 'remark_send'),
    ...pickFormParts(job, 'quetions1'),
    ...pickFormParts(answers, 'sign_beneficiary'),
    ['birthDate', birthDateUnlessCompany(job)],
    ...pickFormParts(job, 'type_work', 'quo_num_old'),
  ];
  return [...parts, ...remainingParts(groupJobCards(job), job, parts)];
}

const formParts = ({flow, job, formOBJ, answers}: NonMotorJob): FormPart[] => [
  ...toFormParts(job.plan || !job.address ? formOBJ : {...formOBJ, address: job.address}),
  ['flow', flow],
  ...pickFormParts(job, 'company', 'plan', 'quo_num', 'title', 'name'),
  ['lastname', lastNameUnlessCompany(job)],
  ...pickFormParts(job, 'coupon_addon', 'code_show'),
  ['insurance_premium', job.amount_sum],
  ...contactParts(job),
  ...pickFormParts(job, 'house_no', 'moo_no', 'mooban', 'soi', 'road', 'province', 'amphoe', 'district', 'zipcode'),
  ...pickFormParts(job, 'sendtype', 'chanel_main'),
  ...pickFormParts(
    answers,
    'img_idcard',
    'img_home_regis',
    'img_old_ins',
    'img_trans_regis',
    'img_other',
    'remark_send',
  ),
  ...pickFormParts(job, 'quetions1'),
  ...pickFormParts(answers, 'sign_beneficiary'),
  ...pickFormParts(job, 'confirm_nonmotor'),
  ['birthDate', birthDate(job)],
  ...pickFormParts(job, 'type_work', 'quo_num_old'),
];

const deliveryParts = ({flow, job}: NonMotorJob): FormPart[] => [
  ['addressnew', flow === 'GROUP' ? job.address_new : getAddressNew(job)],
  ['provincenew', job.province_new],
  ['amphoenew', job.amphoe_new],
  ['districtnew', job.district_new],
  ['zipcodenew', job.zipcode_new],
  ['nameaddressnew', job.name_new],
  ['telnew', convertFormatToStr(job.tel_new)],
];

/**
 * Returns the data and documents of a non-motor job as parts of a multipart form. Parts from the job replace those with
 * the same name from the insurer's form.
 */
export function nonMotorParts(nonMotorJob: NonMotorJob): FormPart[] {
  const {flow, job, answers} = nonMotorJob;
  const fields = new Map([
    ...(flow === 'GROUP' ? groupParts(nonMotorJob) : formParts(nonMotorJob)),
    ...(job.sendtype === anotherAddress ? deliveryParts(nonMotorJob) : []),
  ]);
  const pages = [1, 2, 3, 4].map((page) => answers[`img_request${page}`]).filter(Boolean);
  // A single page is sent with an empty second one, as the server only reads two or more pages as a list.
  if (pages.length === 1) pages.push('');
  const parts: FormPart[] = [...fields, ...pages.map((page) => ['img_request', page] as const)];
  return parts.map(([name, value]) => [name, value ?? '']);
}
