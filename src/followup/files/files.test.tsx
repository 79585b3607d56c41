import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {openLink} from '@/platform/openLink';
import type {PdfFrameProps} from '@/platform/PdfFrame';
import Download from './Download';
import FileCampaign from './FileCampaign';
import PreviewFile from './PreviewFile';

jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));
jest.mock('@/platform/PdfFrame', () => {
  const {Text} = require('react-native');
  return {PdfFrame: ({source}: PdfFrameProps) => <Text>pages of {source}</Text>};
});

const [INSURERS, FILES] = ['/company/get_all', '/company/getFileCampaign'];
const [LIFE_INSURERS, BROCHURES] = ['/life/get-life-company-key', '/life/get-life-brochure'];
const [NONE, FAILURE, RETRY] = ['ไม่มีไฟล์แคมเปญ', 'โหลดข้อมูลไม่สำเร็จ', 'ลองอีกครั้ง'];

const insurers = ['ภูผา', 'ธารา', 'อันดามัน'].map((company_name, no) => ({no, company_name, icon: 'https://a/logo.png'}));
const file = (campaign_name: string, type_insure = 'ประกันรถ', sub_type_insure = '') => ({
  campaign_name,
  file1: `https://a/${campaign_name}.pdf`,
  type_insure,
  sub_type_insure,
});
const open = (files: unknown, params = {}) =>
  openScreen(FileCampaign, {params, answers: {[INSURERS]: insurers, [FILES]: files}});
const isThere = (...texts: string[]) => texts.map((text) => screen.queryByText(text) !== null);

test('an insurer shows its files of the chosen line and product', async () => {
  const app = await open([
    file('ชั้น 1'),
    file('บ้าน', 'non-motor', 'HOME'),
    file('ผ่าตัด', 'non-motor', 'HEALTH'),
    file('เหมาจ่าย', 'non-motor', 'HEALTH'),
  ]);
  expect(isThere(NONE)).toEqual([false]);
  await app.press('ภูผา');
  expect(isThere('ชั้น 1', 'บ้าน')).toEqual([true, false]);

  await app.press('Non-motor');
  expect(isThere('ภูผา', 'ชั้น 1')).toEqual([false, false]);
  await app.press('อันดามัน');
  expect(isThere('ชั้น 1', 'บ้าน', 'ผ่าตัด', 'เหมาจ่าย')).toEqual([false, true, true, true]);
  await app.press('สุขภาพ');
  expect(isThere('บ้าน', 'ผ่าตัด', 'เหมาจ่าย')).toEqual([false, true, true]);
  await app.press('ขนส่ง');
  expect(isThere(NONE)).toEqual([true]);
  await app.press('ธารา');
  await app.press('บ้าน');
  const item = file('บ้าน', 'non-motor', 'HOME');
  expect(app.moves).toEqual([['route', 'PreviewFile', {item, company_name: 'ธารา'}]]);
});

test('the files of one insurer never stand under the name of another', async () => {
  let answerLate = (_: unknown) => {};
  const app = await open([file('ของภูผา')]);
  await app.press('ภูผา');
  app.answers[FILES] = () => new Promise((resolve) => (answerLate = resolve));
  await app.press('ธารา');
  expect(isThere('ธารา', 'ของภูผา', NONE)).toEqual([true, false, false]);
  app.answers[FILES] = [file('ของอันดามัน')];
  await app.press('อันดามัน');
  answerLate([file('ของธารา')]);
  await app.settle();
  expect(isThere('ของอันดามัน', 'ของธารา')).toEqual([true, false]);

  app.answers[FILES] = {success: false, message: 'ระบบปิดปรับปรุง', result: null};
  await app.press('ภูผา');
  expect(isThere('ของอันดามัน', NONE, 'ระบบปิดปรับปรุง')).toEqual([false, false, true]);
  app.answers[FILES] = [file('ของภูผา')];
  await app.press(RETRY);
  expect(isThere('ของภูผา')).toEqual([true]);
});

test('the chosen line, pressed again, asks again and keeps what is shown after a failure', async () => {
  const app = await open([file('ชั้น 1')]);
  await app.press('ภูผา');
  app.answers[FILES] = 'NETWORK_ERROR';
  await app.press('ประกันรถ');
  expect(isThere('ชั้น 1', RETRY)).toEqual([true, true]);
  expect(app.requests.filter(({path}) => path.startsWith(FILES))).toHaveLength(2);
});

test('from the life menu it shows the first brochures of a life insurer', async () => {
  const brochures = (company: string, filename: string) => ({company, files: [{filename, path: 'https://a/b.pdf'}]});
  const app = await openScreen(FileCampaign, {params: {flow: 'LIFE'}, answers: {[LIFE_INSURERS]: 'NETWORK_ERROR'}});
  app.answers[LIFE_INSURERS] = ['รุ่งอรุณ', 'สายธาร'].map((company) => ({company, logo_path: 'https://a/logo.png'}));
  app.answers[BROCHURES] = [brochures('รุ่งอรุณ', 'ออมทรัพย์'), brochures('รุ่งอรุณ', 'ฉบับเก่า')];
  await app.press(RETRY);
  await app.press('สายธาร');
  expect(isThere(NONE)).toEqual([true]);
  await app.press('รุ่งอรุณ');
  expect(isThere('ออมทรัพย์', 'ฉบับเก่า')).toEqual([true, false]);
  await app.press('ออมทรัพย์');
  const item = {campaign_name: 'ออมทรัพย์', file1: 'https://a/b.pdf'};
  expect(app.moves).toEqual([['route', 'PreviewFile', {item, company_name: 'รุ่งอรุณ'}]]);
});

test.each([
  ['https://a/ชั้น 2+ & 3+.PDF', true],
  ['https://a/b.pdf', true],
  ['https://a/b.pdf.jpg', false],
  ['https://a/b', false],
])('%s is shown as the pages of a document: %s', async (address, isDocument) => {
  const app = await openScreen(PreviewFile, {params: {item: {campaign_name: 'ตารางเบี้ย', file1: address}}});
  expect(screen.queryByText(`pages of ${address}`) !== null).toBe(isDocument);
  expect(screen.queryByLabelText('ตารางเบี้ย')?.props.source).toEqual(isDocument ? undefined : {uri: address});
  await app.press('ดาวน์โหลดเอกสาร');
  expect(openLink).toHaveBeenLastCalledWith(address);
});

test('the guides stop loading after a failure, and can be asked for again', async () => {
  const VIDEOS = '/video/get_all_video';
  const app = await openScreen(Download, {answers: {[VIDEOS]: {success: false, message: ''}}});
  expect(isThere(FAILURE, 'ไม่มีคู่มือใช้งานในตอนนี้')).toEqual([true, false]);
  app.answers[VIDEOS] = [];
  await app.press(RETRY);
  expect(isThere(FAILURE, 'ไม่มีคู่มือใช้งานในตอนนี้')).toEqual([false, true]);
  app.answers[VIDEOS] = [{video_id: 1, title: 'แจ้งงาน', img_url: '', ytb_link: 'https://a/v?no=1'}];
  fireEvent(screen.getByText('ไม่มีคู่มือใช้งานในตอนนี้'), 'refresh');
  await app.settle();
  await app.press('แจ้งงาน');
  expect(openLink).toHaveBeenLastCalledWith('https://a/v?no=1');
});
