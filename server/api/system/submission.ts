import {
  EDIT_WORK,
  EDIT_WORK_NON,
  GET_DETAIL_WORK,
  SAVE_TASK_FINAL,
  SAVE_TASK_LIFE_FINAL,
  SAVE_TASK_NONMOTOR_FINAL,
} from '@/core/net/endpoints';
import type {JobDetail, JobRecord} from '@/core/records/job';
import {parseRecord} from '../../http/parseRecord';
import {Refusal} from '../../http/refusal';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {postalRows} from '../../seed/addresses';
import {assignFields} from '../../world/assignFields';
import {setCoverEnd} from '../../world/cover';
import type {UploadedFile} from '../../world/files';
import type {Job} from '../../world/job';
import {submitJob} from '../../world/progress';
import {neededFiles} from '../../world/requirements';
import type {World} from '../../world/world';
import {QUOTATION} from '../requestedJob';

const repeatableFields = ['img_car', 'img_driverLicense', 'img_request'];

/** Stores uploaded files by the name of their form field. Fields that can occur several times are numbered from 1. */
function storeDocuments(world: World, job: Job, files: UploadedFile[]) {
  const counts = new Map<string, number>();
  job.documents ??= {};
  for (const file of files) {
    const number = (counts.get(file.field) ?? 0) + 1;
    counts.set(file.field, number);
    const field = repeatableFields.includes(file.field) ? `${file.field}${number}` : file.field;
    job.documents[field] = world.files.save(file);
  }
}

/** Form fields for a new delivery address, with the job's fields that store their values. */
const deliveryFields: Record<string, keyof Job> = {
  nameaddressnew: 'name_new',
  telnew: 'tel_new',
  addressnew: 'address_new',
  provincenew: 'province_new',
  amphoenew: 'amphoe_new',
  districtnew: 'district_new',
  zipcodenew: 'zipcode_new',
};

/** A submitted form. The mock server evaluates the fields that are declared here, and only stores the others. */
interface JobForm extends Pick<JobRecord, 'id_card' | 'name' | 'lastname' | 'idcar'> {
  /** The named drivers, as JSON. */
  driversAll?: string;
  [field: string]: unknown;
}

/**
 * Copies the values of a form to the job, except `quo_num`, `status` and files. Skips empty strings, which forms send
 * for missing values.
 */
function copyAnswers(job: Job, body: JobForm) {
  const {quo_num: _, status: __, id_card, driversAll, name, lastname, ...fields} = body;
  const answers = Object.entries(fields).filter(([key, value]) => value !== '' && !key.startsWith('img_'));
  Object.assign(job, Object.fromEntries(answers.map(([key, value]) => [deliveryFields[key] ?? key, value])));
  if (id_card) job.idcard = id_card;
  if (body.idcar) job.number_car = body.idcar;
  if (driversAll) job.drivers = parseRecord(driversAll, []);
  setCoverEnd(job);
  if (name) assignFields(job, {firstname: name, lastname, name: [name, lastname].filter(Boolean).join(' ')});
}

function saveSubmission({body, files, world, user}: SignedCall<JobForm>) {
  const job = world.saleOf(body.quo_num, user);
  if (job.status !== 'tran-succ') throw new Refusal('กรุณาชำระเงินก่อนแจ้งงาน');
  copyAnswers(job, body);
  storeDocuments(world, job, files);
  submitJob(job);
  return {quo_num: job.quo_num};
}

const PDF = Buffer.from('%PDF');

/** Like `saveSubmission`, but also rejects jobs with a missing document or a broken PDF. */
function submitWithDocuments(call: SignedCall<JobForm>) {
  const {body, files, world, user} = call;
  const missing = neededFiles(world.jobOf(body.quo_num, user), user)
    .filter(([part]) => !files.some(({field}) => field === part))
    .map(([, name]) => name);
  if (missing.length) throw new Refusal(`กรุณาแนบ${missing.join(', ')}`);
  const broken = files.find(({type, data}) => type === 'application/pdf' && !data.subarray(0, 4).equals(PDF));
  if (broken) throw new Refusal(`เปิดไฟล์ ${broken.name} ไม่ได้`);
  return saveSubmission(call);
}

function correctJob({body, files, world, user}: SignedCall<JobForm>) {
  const job = world.jobOf(body.quo_num, user);
  if (job.status !== 'verify') throw new Refusal('งานนี้ไม่สามารถแก้ไขได้แล้ว');
  copyAnswers(job, body);
  storeDocuments(world, job, files);
  return {quo_num: job.quo_num};
}

const NAMED = {...QUOTATION, name: 'ชื่อผู้เอาประกัน'};
const HOLDER = {...NAMED, tel: 'เบอร์โทรศัพท์'};

/** Endpoints for submitting jobs after the payment, and for correcting them until the staff have checked them. */
export const submission: Route[] = [
  get(
    GET_DETAIL_WORK,
    ({query, world, user}): JobDetail => {
      const {address, district, city, province, postcode} = user.profile;
      const job = world.jobOf(query.quo_num, user);
      return {
        arr_address: postalRows,
        profile: {address, district, city, province, postcode, district_profile: district, province_profile: province},
        idcar: job.idcar ?? '',
        coverage_id: job.coverage_id ?? '',
        carreer: job.carreer ?? '',
        file_car_research: job.file_car_research ?? '',
        bill_exp: job.bill_exp ?? '',
      };
    },
    QUOTATION,
  ),
  post(SAVE_TASK_FINAL, saveSubmission, HOLDER),
  // No phone number is required here, as not every insurer's form asks for it.
  post(SAVE_TASK_NONMOTOR_FINAL, submitWithDocuments, {...NAMED, address: 'ที่อยู่'}),
  post(SAVE_TASK_LIFE_FINAL, submitWithDocuments, QUOTATION),
  post(EDIT_WORK, correctJob, HOLDER),
  post(EDIT_WORK_NON, correctJob, NAMED),
];
