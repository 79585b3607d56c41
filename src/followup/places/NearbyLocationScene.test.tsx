import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {readPosition, requestLocationPermission} from '@/platform/location';
import {openLink} from '@/platform/openLink';
import NearbyLocationScene from './NearbyLocationScene';

jest.mock('@/platform/location', () => ({requestLocationPermission: jest.fn(), readPosition: jest.fn()}));
jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));

const PLACES = '/default/get_place';
const EMPTY = 'ไม่พบสถานที่ใกล้เคียง';
const FAILURE = 'โหลดข้อมูลไม่สำเร็จ';

const hospital = {
  name: 'โรงพยาบาล ก',
  formatted_phone_number: '02-100-0201',
  distance: '0.8 กม.',
  url: 'https://map/1',
};
const groups = [
  {type: 'hospital', type_th: 'โรงพยาบาล', places: [hospital, {name: 'คลินิก ข', distance: '2 กม.'}]},
  {type: 'garage', type_th: 'อู่ในเครือ', places: null},
];

beforeEach(() => {
  jest.mocked(requestLocationPermission).mockResolvedValue(true);
  jest.mocked(readPosition).mockResolvedValue({latitude: 13.75, longitude: 100.5});
});

test('lists the places near the user, grouped by type', async () => {
  let find = (_: {latitude: number; longitude: number}) => {};
  jest.mocked(readPosition).mockReturnValue(new Promise((resolve) => (find = resolve)));
  const app = await openScreen(NearbyLocationScene, {answers: {[PLACES]: groups}});
  expect([screen.queryByLabelText('กำลังโหลด') !== null, shownOf(EMPTY)]).toEqual([true, []]);
  find({latitude: 13.75, longitude: 100.5});
  await app.settle();
  expect(app.requests.map(({body}) => body)).toEqual([{location: '13.75,100.5'}]);
  const texts = ['โรงพยาบาล', 'เบอร์ติดต่อ 02-100-0201', 'ไม่มีเบอร์ติดต่อ', 'อู่ในเครือ', EMPTY];
  expect(shownOf(...texts)).toEqual(texts);

  await app.press(/โรงพยาบาล ก/);
  await app.press('02-100-0201');
  await app.press('เส้นทาง');
  expect(jest.mocked(openLink).mock.calls).toEqual([['tel:02-100-0201'], ['https://map/1']]);
});

test.each([
  [
    'the user denies access to the location',
    () => jest.mocked(requestLocationPermission).mockResolvedValueOnce(false),
    /อนุญาต/,
  ],
  ['the location is unknown', () => jest.mocked(readPosition).mockRejectedValueOnce(new Error('late')), /GPS/],
  ['the server refuses the request', () => {}, 'ปิดปรับปรุง'],
])('offers a retry when %s', async (_, prepare, reason) => {
  prepare();
  const app = await openScreen(NearbyLocationScene, {answers: {[PLACES]: {success: false, message: 'ปิดปรับปรุง'}}});
  expect([shownOf(FAILURE, EMPTY), screen.queryAllByText(reason).length > 0]).toEqual([[FAILURE], true]);
  app.answers[PLACES] = [];
  await app.press('ลองอีกครั้ง');
  expect(shownOf(FAILURE, EMPTY)).toEqual([EMPTY]);
});
