/*
 * Tests the manual, campaign file and preview screens against canned server answers. The answers
 * are keyed by endpoint path, and a test can replace them between presses to make the next request
 * fail, hang or return other data. Assertions pass candidate texts to shownOf and compare the ones
 * that are visible, which checks at once what is shown and what is not. The campaign tests
 * concentrate on the order of requests and on which insurer the visible files belong to.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {openLink} from '@/platform/openLink';
import type {PdfFrameProps} from '@/platform/PdfFrame';
import Download from './Download';
import FileCampaign from './FileCampaign';
import PreviewFile from './PreviewFile';

jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));
// Renders the source as plain text, so a test can tell from the text whether the PDF view was
// chosen and with which URL.
jest.mock('@/platform/PdfFrame', () => {
  const {Text} = require('react-native');
  return {PdfFrame: ({source}: PdfFrameProps) => <Text>pages of {source}</Text>};
});

const INSURERS = '/company/get_all';
const FILES = '/company/getFileCampaign';
const LIFE_INSURERS = '/life/get-life-company-key';
const BROCHURES = '/life/get-life-brochure';
const NONE = 'ไม่มีไฟล์แคมเปญ';
const FAILURE = 'โหลดข้อมูลไม่สำเร็จ';
const RETRY = 'ลองอีกครั้ง';

const insurers = ['ภูผา', 'ธารา', 'อันดามัน'].map((company_name, no) => ({
  no,
  company_name,
  // `company` contains the name only in the records of life insurers.
  company: `C${no}`,
  icon: 'https://a/logo.png',
}));
/**
 * Defaults to a motor file without a product, so motor tests need only a name.
 */
const file = (campaign_name: string, type_insure = 'ประกันรถ', sub_type_insure = '') => ({
  campaign_name,
  file1: `https://a/${campaign_name}.pdf`,
  type_insure,
  sub_type_insure,
});
/**
 * `files` answers the file request for every insurer, whichever one is pressed.
 */
const open = (files: unknown, params = {}) =>
  openScreen(FileCampaign, {params, answers: {[INSURERS]: insurers, [FILES]: files}});

test('shows the files of an insurer for the selected line of business and product', async () => {
  const app = await open([
    file('ชั้น 1'),
    file('บ้าน', 'non-motor', 'HOME'),
    file('ผ่าตัด', 'non-motor', 'HEALTH'),
    file('เหมาจ่าย', 'non-motor', 'HEALTH'),
  ]);
  // With no insurer selected, the empty label must not appear, although there are no files to
  // show.
  expect(shownOf(NONE)).toEqual([]);
  await app.press('ภูผา');
  expect(shownOf('ชั้น 1', 'บ้าน')).toEqual(['ชั้น 1']);

  await app.press('Non-motor');
  // Changing the type clears the insurer, so its heading disappears along with its files.
  expect(shownOf('ภูผา', 'ชั้น 1')).toEqual([]);
  await app.press('อันดามัน');
  expect(shownOf('ชั้น 1', 'บ้าน', 'ผ่าตัด', 'เหมาจ่าย')).toEqual(['บ้าน', 'ผ่าตัด', 'เหมาจ่าย']);
  await app.press('สุขภาพ');
  expect(shownOf('บ้าน', 'ผ่าตัด', 'เหมาจ่าย')).toEqual(['ผ่าตัด', 'เหมาจ่าย']);
  // No file has this product, so the filter leaves an empty list although three non-motor files
  // are loaded.
  await app.press('ขนส่ง');
  expect(shownOf(NONE)).toEqual([NONE]);
  // Selecting another insurer resets the product. Without that, the filter from the previous step
  // would still hide the file pressed next.
  await app.press('ธารา');
  await app.press('บ้าน');
  const item = file('บ้าน', 'non-motor', 'HOME');
  expect(app.moves).toEqual([['route', 'PreviewFile', {item, company_name: 'ธารา'}]]);
});

test('never shows the files of one insurer under the name of another insurer', async () => {
  // Holds the resolver of the pending request, so the test decides when the answer for the second
  // insurer arrives.
  let answerLate = (_: unknown) => {};
  const app = await open([file('ของภูผา')]);
  await app.press('ภูผา');
  app.answers[FILES] = () => new Promise((resolve) => (answerLate = resolve));
  await app.press('ธารา');
  // While the request is pending, neither the previous insurer's file nor the empty label may
  // appear under the new heading.
  expect(shownOf('ธารา', 'ของภูผา', NONE)).toEqual(['ธารา']);
  app.answers[FILES] = [file('ของอันดามัน')];
  await app.press('อันดามัน');
  // The second insurer's answer arrives after the third insurer has been selected, and must be
  // dropped.
  answerLate([file('ของธารา')]);
  await app.settle();
  expect(shownOf('ของอันดามัน', 'ของธารา')).toEqual(['ของอันดามัน']);

  app.answers[FILES] = {success: false, message: 'ระบบปิดปรับปรุง', result: null};
  await app.press('ภูผา');
  // A failed load for a newly selected insurer shows the server's message, not the old files or
  // the empty label.
  expect(shownOf('ของอันดามัน', NONE, 'ระบบปิดปรับปรุง')).toEqual(['ระบบปิดปรับปรุง']);
  app.answers[FILES] = [file('ของภูผา')];
  await app.press(RETRY);
  expect(shownOf('ของภูผา')).toEqual(['ของภูผา']);
});

test('pressing the selected line of business again reloads the files', async () => {
  const app = await open([file('ชั้น 1')]);
  await app.press('ภูผา');
  app.answers[FILES] = 'NETWORK_ERROR';
  await app.press('ประกันรถ');
  // After a failed reload the earlier file stays, with the retry button next to it.
  expect(shownOf('ชั้น 1', RETRY)).toEqual(['ชั้น 1', RETRY]);
  // One request comes from selecting the insurer and one from pressing the type again.
  expect(app.requests.filter(({path}) => path.startsWith(FILES))).toHaveLength(2);
});

test('pressing an insurer again does not restart a pending request', async () => {
  // Collects one resolver per file request, in the order the requests are sent.
  const answers: ((files: unknown) => void)[] = [];
  const app = await open(() => new Promise((resolve) => answers.push(resolve)));
  await app.press('ภูผา');
  await app.press('ภูผา');
  await app.press('ประกันรถ');
  // Only the first request is answered. The file appears only if the repeated presses left that
  // request in charge.
  answers[0]([file('ชั้น 1')]);
  await app.settle();
  expect(shownOf('ชั้น 1')).toEqual(['ชั้น 1']);
});

test('shows only the first set of brochures of a life insurer', async () => {
  const brochures = (company: string, filename: string) => ({company, files: [{filename, path: 'https://a/b.pdf'}]});
  // The insurers fail to load at first, so the retry below has to fetch them before one can be
  // pressed.
  const app = await openScreen(FileCampaign, {params: {flow: 'LIFE'}, answers: {[LIFE_INSURERS]: 'NETWORK_ERROR'}});
  app.answers[LIFE_INSURERS] = ['รุ่งอรุณ', 'สายธาร'].map((company) => ({company, logo_path: 'https://a/logo.png'}));
  // One insurer has two records and the other has none, which covers both outcomes of the search
  // by name.
  app.answers[BROCHURES] = [brochures('รุ่งอรุณ', 'ออมทรัพย์'), brochures('รุ่งอรุณ', 'ฉบับเก่า')];
  await app.press(RETRY);
  await app.press('สายธาร');
  expect(shownOf(NONE)).toEqual([NONE]);
  await app.press('รุ่งอรุณ');
  expect(shownOf('ออมทรัพย์', 'ฉบับเก่า')).toEqual(['ออมทรัพย์']);
  await app.press('ออมทรัพย์');
  const item = {campaign_name: 'ออมทรัพย์', file1: 'https://a/b.pdf'};
  expect(app.moves).toEqual([['route', 'PreviewFile', {item, company_name: 'รุ่งอรุณ'}]]);
});

test.each([
  ['https://a/ชั้น 2+ & 3+.PDF', true],
  ['https://a/b.pdf', true],
  ['https://a/b.pdf.jpg', false],
  ['https://a/b', false],
])('shows a file as a PDF if its URL ends in .pdf, otherwise as an image (%s)', async (address, isDocument) => {
  const app = await openScreen(PreviewFile, {params: {item: {campaign_name: 'ตารางเบี้ย', file1: address}}});
  expect(screen.queryByText(`pages of ${address}`) !== null).toBe(isDocument);
  // The picture is found by its label, and its source must be the unchanged address, including
  // spaces and plus signs.
  expect(screen.queryByLabelText('ตารางเบี้ย')?.props.source).toEqual(isDocument ? undefined : {uri: address});
  await app.press('ดาวน์โหลดเอกสาร');
  expect(openLink).toHaveBeenLastCalledWith(address);
});

test('offers a retry if the tutorial videos fail to load', async () => {
  const VIDEOS = '/video/get_all_video';
  // The failure has an empty message, so the screen falls back to its general error text.
  const app = await openScreen(Download, {answers: {[VIDEOS]: {success: false, message: ''}}});
  expect(shownOf(FAILURE, 'ไม่มีคู่มือใช้งานในตอนนี้')).toEqual([FAILURE]);
  app.answers[VIDEOS] = [];
  await app.press(RETRY);
  expect(shownOf(FAILURE, 'ไม่มีคู่มือใช้งานในตอนนี้')).toEqual(['ไม่มีคู่มือใช้งานในตอนนี้']);
  app.answers[VIDEOS] = [{video_id: 1, title: 'แจ้งงาน', img_url: '', ytb_link: 'https://a/v?no=1'}];
  // fireEvent looks for an `onRefresh` handler on the element and then on its ancestors, so firing
  // at the label reaches the list.
  fireEvent(screen.getByText('ไม่มีคู่มือใช้งานในตอนนี้'), 'refresh');
  await app.settle();
  await app.press('แจ้งงาน');
  expect(openLink).toHaveBeenLastCalledWith('https://a/v?no=1');
});
