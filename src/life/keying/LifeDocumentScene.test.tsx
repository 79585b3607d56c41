/*
 * Follows the document screen from a failed load through a retry to a download and a change of
 * insurer.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {openLink} from '@/platform/openLink';
import LifeDocumentScene from './LifeDocumentScene';

jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));

const INSURERS = '/life/get-life-company-key';
const DOCUMENTS = '/life/get-life-documents';
const insurers = ['รุ่งอรุณ', 'สายธาร'].map((company) => ({company, logo_path: ''}));
const set = (filename: string) => ({company: 'รุ่งอรุณ', files: [{filename, path: `https://a/${filename}`}]});

test('lists the documents of the selected insurer', async () => {
  // `DOCUMENTS` has no answer yet, so the first load fails and the retry button appears.
  const {answers, press} = await openScreen(LifeDocumentScene, {answers: {[INSURERS]: insurers}});
  // Both sets belong to the same insurer, and the screen shows only the first.
  answers[DOCUMENTS] = [set('ใบคำขอ'), set('ฉบับเก่า')];
  await press('ลองอีกครั้ง');
  expect(screen.getByText('เอกสารของรุ่งอรุณ')).toBeTruthy();
  expect(screen.queryByText('ฉบับเก่า')).toBeNull();
  await press('ดาวน์โหลด ใบคำขอ');
  expect(openLink).toHaveBeenCalledWith('https://a/ใบคำขอ');
  // This insurer has no set at all, which must lead to the empty notice instead of an error.
  await press('สายธาร');
  expect(screen.getByText('เอกสารของสายธาร')).toBeTruthy();
  expect(screen.getByText('ไม่มีข้อมูลไฟล์')).toBeTruthy();
});
