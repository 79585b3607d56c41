/*
 * Serves the province and bank lists, document scans, document conversion and the identity check,
 * mostly from seed data. A scan request must bring an image, and its `ocr_type` then decides which
 * of two fixed records comes back, whatever the picture shows. The conversion only rewrites the
 * end of the URL it is given.
 */
import {APPMAN_GET_TITLE, APPMAN_VERIFY_IDENTITY, CONVERT_IMG, GET_PROVINCE, OCR_IDCARD} from '@/core/net/endpoints';
import type {ScannedDocument, TitleRecord} from '@/core/records/account';
import {Refusal} from '../http/refusal';
import {get, post, type Route} from '../http/routes';
import {postalRows} from '../seed/addresses';
import {customer} from '../seed/customers';
import {banks} from '../seed/options';

// Instead of recognising text, the mock server returns the same data for every ID card and every car registration book.

const readCard = (): ScannedDocument => {
  // An absent birth date becomes an empty string here, because `split` below would throw on
  // undefined.
  const {
    title,
    firstname,
    lastname,
    idcard,
    birthDate = '',
    address,
    district,
    amphoe,
    province,
    zipcode,
  } = customer(4);
  // The date is read as year-month-day, and 543 is added to the year for the Buddhist era:
  // '1990-05-12' gives day '12', month '05' and year '2533'.
  const [year, month, dayOfMonth] = birthDate.split('-');
  return {
    title,
    name: firstname,
    lastname,
    id_card: idcard,
    birthDate,
    birth_day: dayOfMonth,
    birth_month: month,
    birth_year: String(Number(year) + 543),
    address,
    district,
    amphoe,
    province,
    zipcode,
  };
};

const readCarBook = (): ScannedDocument => ({
  idcar: '4ขน975',
  carprovince: 'เชียงใหม่',
  id_motor1: 'EN104711',
  id_motor2: 'MRX40650127TH',
});

/** Personal titles (Mr, Mrs, Miss) to choose from in the identity verification. */
const verificationTitles: TitleRecord[] = [
  {title: 'นาย', title_code: '005', sex: 'M'},
  {title: 'นาง', title_code: '002', sex: 'F'},
  {title: 'นางสาว', title_code: '003', sex: 'F'},
];

/** Endpoints for documents, addresses and identity verification. */
export const documents: Route[] = [
  get(GET_PROVINCE, () => ({provinces: postalRows, bank: banks})),
  post(
    OCR_IDCARD,
    ({body, files}) => {
      // One image among the files is enough. A call without files is refused too, since `some` is
      // false for an empty list.
      if (!files.some(({type}) => type.startsWith('image/'))) throw new Refusal('ภาพไม่ชัดเจน กรุณาถ่ายใหม่อีกครั้ง');
      // A type other than 'bookcar' gets the ID card record.
      return body.ocr_type === 'bookcar' ? readCarBook() : readCard();
    },
    {ocr_type: 'ประเภทเอกสาร'},
  ),
  post(CONVERT_IMG, ({body}) => ({url_download: String(body.url).replace(/\.pdf$/i, '.png')}), {url: 'ที่อยู่เอกสาร'}),
  get(APPMAN_GET_TITLE, () => verificationTitles),
  post(
    APPMAN_VERIFY_IDENTITY,
    ({body, world}) => {
      world.sendText(body.phoneNumber, 'กรุณายืนยันตัวตนตามลิงก์ที่ได้รับ');
      return {};
    },
    {firstName: 'ชื่อ', lastName: 'นามสกุล', citizenId: 'เลขบัตรประชาชน', phoneNumber: 'เบอร์โทรศัพท์'},
  ),
];
