/*
 * Pins the names, order and values of the form parts that a price check sends, and which responses
 * count as accepted. Both tests of the parts start from the same car and drop parts without a
 * value before comparing. Since arrays are compared by position, moving a part fails the test even
 * if its value is right.
 */
import {isRequestAccepted, newWorkParts, takeoverParts} from './requestParts';

const picture = (name: string) => ({name, file: 'image', type: 'image/jpeg', uri: `file:///${name}`});
/**
 * Attachment 2 is absent, so the expected lists show that a later file keeps its own number
 * instead of moving up.
 */
const car = {
  brand: 'SIAMA',
  model: 'ARUNA',
  number_car: 'กก999',
  carprovince: 'ชลบุรี',
  detail: 'ทุน 400,000-450,000',
  cuscode: 'KV1',
  group: 'ทีมภูมิภาค',
  file_attach1: picture('a'),
  file_attach3: picture('c'),
};
/** Returns the parts that have a value. The others aren't sent. */
const sent = (parts: ReturnType<typeof takeoverParts>) => parts.filter(([, value]) => value !== undefined);

test('sends the parts of a code transfer in the order that the server expects', () => {
  expect(sent(takeoverParts({...car, company: 'ภูผา'}, 'ORN1'))).toEqual([
    ['model', 'ARUNA'],
    ['brand', 'SIAMA'],
    ['carprovince', 'ชลบุรี'],
    ['company1', 'ภูผา'],
    ['id_cus', 'KV1'],
    ['groupsale', 'ทีมภูมิภาค'],
    ['idcar', 'กก999'],
    ['textdetail', 'ทุน 400,000-450,000'],
    ['ordernumber_final', 'ORN1'],
    ['gobalcurrent_cuscode', 'KV1'],
    ['filUpload1', picture('a')],
    ['filUpload3', picture('c')],
  ]);
});

test('requests new cover only from insurers for which the user has selected a class of cover', () => {
  // Insurer 2 has no class and insurer 3 has no name, so both drop out, while 1 and 4 keep their
  // numbers. Attachments don't depend on this: file 3 is still sent.
  const answers = {
    ...car,
    id_car: '110 รถเก๋ง',
    idcar: '110',
    type_driver: 'ระบุ',
    type_camera: 'มี',
    type_addOn: 'ไม่มี',
    company1: 'ภูผา',
    type_company1: 'ชั้น 1',
    company2: 'ซมโปะ',
    type_company3: 'ชั้น 3',
    company4: 'สยาม',
    type_company4: 'ชั้น 2+',
    file_driver2: picture('d'),
    file_camera: picture('e'),
  };
  expect(sent(newWorkParts(answers, 'ORN2'))).toEqual([
    ['model', 'ARUNA'],
    ['brand', 'SIAMA'],
    ['carprovince_n', 'ชลบุรี'],
    ['id_cus_n', 'KV1'],
    ['groupsale_n', 'ทีมภูมิภาค'],
    ['idcar_n', 'กก999'],
    ['nocar_n', '110'],
    ['textdetail_n', 'ทุน 400,000-450,000'],
    ['ordernumber_final', 'ORN2'],
    ['gobalcurrent_cuscode', 'KV1'],
    ['type_driver_n', 'ระบุ'],
    ['type_camera_n', 'มี'],
    ['type_addon_n', 'ไม่มี'],
    ['company1_n', 'ภูผา'],
    ['company4_n', 'สยาม'],
    ['typeins1_n', 'ชั้น 1'],
    ['typeins4_n', 'ชั้น 2+'],
    ['filUpload1_n', picture('a')],
    ['filUpload3_n', picture('c')],
    ['filUpload_driver_2_n', picture('d')],
    ['filUpload_camera_1_n', picture('e')],
  ]);
});

// A status with a value must be "success" in both modes. A missing or null one fails a code
// transfer, but passes for new cover if the response itself is truthy: {id: 7} passes, an empty
// text doesn't.
test.each([
  [{status: 'success'}, true, true],
  [{status: 'error', message: 'x'}, false, false],
  ['OK', false, true],
  [{id: 7}, false, true],
  [{status: null}, false, true],
  ['', false, false],
  [null, false, false],
])('the response %j accepts the price check (code transfer: %s, new cover: %s)', (answer, transfer, newWork) => {
  expect([isRequestAccepted(answer, true), isRequestAccepted(answer, false)]).toEqual([transfer, newWork]);
});
