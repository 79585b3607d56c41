/*
 * Checks the form parts that `correctionParts` builds for saving a corrected job: their order,
 * their values and which ones are left out. `partsOf` lays a test's overrides over one shared set
 * of answers. `names` then reduces the result to its order, while `Object.fromEntries` gives
 * access to the values.
 */
import type {ValueMap} from '@/core/types/form';
import {correctionParts} from './correctionParts';

/**
 * `file` is what marks a picture as newly selected. `loaded` has none, so it counts as unchanged
 * although it has a name, type and address too.
 */
const picked = (name: string) => ({name, file: 'image', type: 'image/jpeg', uri: `file:///${name}`});
const loaded = {name: 'old.jpg', type: 'image/jpeg', uri: 'https://kuv.test/old.jpg'};
const answers = {
  title: 'นาง',
  name: 'สมหญิง',
  lastname: 'ใจดี',
  tel: '081-234-5678',
  id_card: '1-1017-00203-45-1',
  number_car: '1กข-1234',
  id_motor1: 'EN1',
  id_motor2: 'MR-1',
  birth_day: '7',
  birth_month: '03',
  birth_year: '2530',
  address: '99/1-2',
  province: 'ก',
  amphoe: 'สวน',
  district: 'บางนา',
  zipcode: '10002',
  sendtype: 'ที่อยู่ตามกรมธรรม์',
  img_idcard: picked('id.jpg'),
  img_copy_car: loaded,
  img_car1: loaded,
  img_car5: picked('car5.jpg'),
  name_new: 'มานะ',
  tel_new: '089-999-9999',
  address_new: '1',
  status: 'verify',
};
/**
 * `img_car2` has no answer at all, so it must be left out just like the unchanged `img_car1`.
 */
const files = {documents: ['img_idcard', 'img_copy_car'], photos: ['img_car1', 'img_car2', 'img_car5']};
const partsOf = (more: ValueMap = {}, isMotor = true) => correctionParts('KV1', {...answers, ...more}, files, isMotor);
const names = (parts: ReturnType<typeof partsOf>) => parts.map(([name]) => name).join(' ');

test('does not send an unchanged photo', () => {
  const parts = partsOf();
  expect(names(parts)).toBe(
    'quo_num img_idcard img_copy_car img_car5 title name lastname id_motor1 id_motor2 sendtype address province zipcode ' +
      'amphoe district birthDate tel id_card idcar',
  );
  // The Buddhist year 2530 becomes 2530 - 543 = 1987, and the day stays unpadded. An unchanged
  // document is sent as an empty string, whereas an unchanged photo has no part.
  expect(Object.fromEntries(parts)).toMatchObject({
    quo_num: 'KV1',
    img_idcard: picked('id.jpg'),
    img_copy_car: '',
    img_car5: picked('car5.jpg'),
    address: '99/1-2',
    birthDate: '1987-03-7',
    tel: '0812345678',
    id_card: '1101700203451',
    idcar: '1กข1234',
  });
});

test('sends a separate delivery address only if it is selected', () => {
  const parts = partsOf({sendtype: 'ที่อยู่ใหม่'}, false);
  expect(names(parts)).toBe(
    'quo_num img_idcard img_copy_car img_car5 title name lastname sendtype address province zipcode amphoe district ' +
      'birthDate tel id_card nameaddressnew addressnew provincenew amphoenew districtnew zipcodenew telnew',
  );
  // The answers have no `province_new`, yet its part is sent, as an empty string.
  expect(Object.fromEntries(parts)).toMatchObject({nameaddressnew: 'มานะ', provincenew: '', telnew: '0899999999'});
});

test('sends no last name for a company', () => {
  const data_title = [{label: 'บริษัท', type: 'นิติบุคคล'}];
  // The answers still contain a last name here. Its part is emptied, not dropped.
  expect(Object.fromEntries(partsOf({title: 'บริษัท', data_title}))).toMatchObject({lastname: ''});
});
