import {WEB} from '../world/files';
import type {Job} from '../world/job';
import {paper} from '../world/jobView';
import {companyAsCustomer} from './customers';

// Data and files of jobs that were submitted before the mock server started.

const idCard = `${WEB}/public/example_idcard2.jpg`;
const carPhoto = `${WEB}/fileagent/campaign/carcap.jpg`;

/** Returns the URLs of a job's files, keyed by the form field with which they were uploaded. */
export function sampleFilesByUploadField(job: Job): Record<string, string> {
  if (job.flow === 'AUTO')
    return {
      img_idcard: idCard,
      img_copy_car: `${WEB}/asset/ocr_bookcar.png`,
      img_old_ins: paper('policy', job),
      ...Object.fromEntries([1, 2, 3, 4].map((number) => [`img_car${number}`, carPhoto])),
    };
  const home = job.flow === 'HOME' && {img_home_regis: idCard};
  return {...home, img_idcard: idCard, img_request1: paper('quotation', job)};
}

/** Data of a company's motor job, with a separate delivery address and without the province of registration. */
export const submittedByCompany: Partial<Job> = {
  ...companyAsCustomer('บริษัท สยามรุ่งเรืองขนส่งและโลจิสติกส์ จำกัด'),
  idcard: '0105500000017',
  number_car: '701234',
  idcar: '701234',
  carprovince: undefined,
  sendtype: 'ที่อยู่ใหม่',
  name_new: 'ฝ่ายบัญชี',
  tel_new: '0820000099',
  address_new: '88/12 อาคารรุ่งเรือง ชั้น 5 ถนนพหลโยธิน',
  zipcode_new: '10400',
  amphoe_new: 'พญาไท',
  district_new: 'สามเสนใน',
  province_new: 'กรุงเทพมหานคร',
};
