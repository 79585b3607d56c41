/*
 * Checks the multipart form of a motor job: the order of its parts, the cleaned values, and the
 * parts that occur repeatedly. The tests vary one shared record, pass it to `motorParts` with the
 * answers of the second step, and inspect the resulting list of name and value pairs. Names such
 * as `img_car` can repeat, so those are filtered from the list; an object would keep only the last
 * value.
 */
import type {JobRecord} from '@/core/records/job';
import {motorParts} from './motorParts';

const photo = (name: string) => ({name, file: 'image', type: 'image/jpeg', uri: `file:///${name}`});
const job: JobRecord = {
  quo_num: 'KV1',
  title: 'นาง',
  name: 'สมหญิง',
  lastname: 'ใจดี',
  tel: '081-234-5678',
  id_card: '1-1017-00203-45-1',
  idcar: '1กข-1234',
  address: '99/1-2',
  sendtype: 'ที่อยู่ตามกรมธรรม์',
  birth_day: '05',
  birth_month: '02',
  birth_year: '2533',
};
/**
 * The prefix must match the `idx` of an entry in `drivers`, as `driverEntry` looks up
 * `driver2_name` for `idx` 2 and stores it as `name`.
 */
const driver = (number: number) => ({
  [`driver${number}_name`]: 'มานี',
  [`driver${number}_birth_day`]: '31',
  [`driver${number}_birth_month`]: '12',
  [`driver${number}_birth_year`]: '2540',
});
const valuesOf = (parts: ReturnType<typeof motorParts>, name: string) =>
  parts.filter(([part]) => part === name).map(([, value]) => value);

test('sends the fields of a motor job in the order that the server expects', () => {
  // The other `sendtype` adds the delivery parts at the end of the texts. Driver 1 has no answers
  // here but still gets a licence part.
  const more = {sendtype: 'ที่อยู่ใหม่', name_new: 'มานะ', tel_new: '089-999-9999', drivers: [{idx: 1}]};
  const parts = motorParts(
    {...job, ...more},
    {img_idcard: photo('a.jpg'), img_car3: photo('c.jpg'), remark_send: 'ด่วน-มาก'},
  );
  // The one photo yields two `img_car` parts: the photo itself before the licence, and the empty
  // filler as the very last part.
  expect(parts.map(([name]) => name).join(' ')).toBe(
    'quo_num quo_num_old title name lastname date_warranty tel id_card idcar address province amphoe district zipcode ' +
      'id_motor1 id_motor2 sendtype carprovince chanel_main img_idcard img_copy_car img_old_ins img_work img_agent ' +
      'img_camera img_quo img_quo_kuv img_other img_government_officer_card bill_car_research bill_exp coupon_addon ' +
      'code_show remark_send birthDate driversAll nameaddressnew addressnew provincenew amphoenew districtnew zipcodenew ' +
      'telnew img_car img_driverLicense img_car',
  );
  expect(parts.filter(([, value]) => value === undefined || value === null)).toEqual([]);
  // The last three parts are the photo, the licence and the filler, which are cut off before the
  // list becomes an object. Hyphens vanish from the phone, ID card and car numbers but stay in the
  // address and the remark. The birth year 2533 becomes 2533 - 543 = 1990.
  expect(Object.fromEntries(parts.slice(0, -3))).toMatchObject({
    tel: '0812345678',
    id_card: '1101700203451',
    idcar: '1กข1234',
    address: '99/1-2',
    remark_send: 'ด่วน-มาก',
    birthDate: '1990-02-05',
    nameaddressnew: 'มานะ',
    telnew: '0899999999',
    img_idcard: photo('a.jpg'),
    img_work: '',
  });
});

// With 12 photos, sorting the keys as text would put `img_car10` before `img_car2`, so this count
// catches an order that isn't taken from the tiles.
test.each([0, 1, 2, 12])('sends %i car photos in the order of their tiles on the screen', (count) => {
  const photos = Array.from({length: count}, (_, index) => photo(`${index + 1}.jpg`));
  // The photos were attached in reverse order.
  const answers = Object.fromEntries(photos.map((file, index) => [`img_car${index + 1}`, file]).reverse());
  expect(valuesOf(motorParts(job, answers), 'img_car')).toEqual(count === 1 ? [...photos, ''] : photos);
});

test('sends the licence of each named driver', () => {
  const licence = photo('l.jpg');
  // Driver 2 comes first on purpose: licences follow the order of this list, not the numbers. A
  // driver without a licence sends an empty part, so the positions still match the entries of
  // `driversAll`.
  const drivers = [{idx: 2}, {idx: 1}];
  const named = {...job, ...driver(1), ...driver(2), driver1_img_driverLicense: licence, drivers};
  const parts = motorParts(named, {});
  expect(valuesOf(parts, 'img_driverLicense')).toEqual(['', licence]);
  const entry = {name: 'มานี', birthDate: '1997-12-31'};
  // `String` turns the array with its single value into the plain JSON text. Driver 2 has no
  // `img_driverLicense` key because `JSON.stringify` drops undefined values.
  expect(JSON.parse(String(valuesOf(parts, 'driversAll')))).toEqual([
    {idx: 2, ...entry},
    {idx: 1, ...entry, img_driverLicense: licence},
  ]);
});

// The record still holds a last name and a full birth date, so the empty values show that the
// holder type suppresses both.
test('sends no last name for a company', () => {
  const parts = Object.fromEntries(motorParts({...job, type_holder: 'นิติบุคคล'}, {}));
  expect(parts).toMatchObject({name: 'สมหญิง', lastname: '', birthDate: ''});
});
