import type {PickedFile} from '@/core/types/files';
import {WEB} from '../world/files';
import type {Job} from '../world/job';
import {paper} from '../world/jobView';
import {companyAsCustomer} from './customers';

// Data and files of jobs that were submitted before the mock server started.

const picture = (name: string, path: string) => ({name, type: 'image/jpeg', uri: `${WEB}/${path}`});
const idCard = picture('idcard.jpg', 'public/example_idcard2.jpg');
const carPhoto = (number: number) => picture(`car${number}.jpg`, 'fileagent/campaign/carcap.jpg');

/** Returns the files of a job, keyed by the form field with which they were uploaded. */
export function sampleFilesByUploadField(job: Job): Record<string, PickedFile> {
  const pdf = (name: string, kind: string) => ({name, type: 'application/pdf', uri: paper(kind, job)});
  if (job.flow === 'AUTO')
    return {
      img_idcard: idCard,
      img_copy_car: picture('car-book.jpg', 'asset/ocr_bookcar.png'),
      img_old_ins: pdf('กรมธรรม์ปีก่อน.pdf', 'policy'),
      ...Object.fromEntries([1, 2, 3, 4].map((number) => [`img_car${number}`, carPhoto(number)])),
    };
  const home = job.flow === 'HOME' && {img_home_regis: picture('house.jpg', 'public/example_idcard2.jpg')};
  return {...home, img_idcard: idCard, img_request1: pdf('ใบคำขอ.pdf', 'quotation')};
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
