import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import type {LifePackageSet} from '@/core/records/life';
import LifeSuggestScene from './LifeSuggestScene';
import {SuggestedPackages} from './SuggestedPackages';

const STAFF = 'เพื่อเช็คเบี้ยและแจ้งงาน';
const suggestion = (company: string, count: number): LifePackageSet => ({
  set_package_name: `แพ็กเกจของ${company}`,
  set_type: 'สุขภาพ',
  main: {company, logo_path: 'https://a.png'},
  additional: [{name_package: 'ชดเชยรายวัน'}],
  min_age: 15,
  max_age: 65,
  total_premium: 9000,
  count,
});

test('without suggestions the staff goes on with the user', async () => {
  const {press, requests} = await openScreen(LifeSuggestScene, {params: {item: {}, header: 'เลือกแบบประกัน'}});
  expect(screen.getByText('ไม่พบแพ็คเกจ')).toBeTruthy();
  await press('เลือกเอง');
  expect(screen.getByText(STAFF)).toBeTruthy();
  expect(requests.map(({path}) => path)).not.toContain('/life/get-best-seller-packages-set');
});

test('a package asks for the sum insured, which stays when the user looks at another one', async () => {
  const packages = [[suggestion('รุ่งอรุณ', 31), suggestion('สายธาร', 8)], [suggestion('ร่มโพธิ์', 2)]] as const;
  const {press, type} = await openScreen(() => <SuggestedPackages packages={packages} />);
  expect(screen.getAllByText('ชดเชยรายวัน', {exact: false})).toHaveLength(2);
  await press(/รุ่งอรุณ/);
  expect(screen.getByRole('button', {name: 'ยืนยัน'})).toBeDisabled();
  await type('ทุนประกัน', '500000');
  await type('ทุนประกัน', '500000ก');
  await press('ปิด');
  expect(screen.queryByText(STAFF)).toBeNull();

  await press('แนะนำ');
  await press(/ร่มโพธิ์/);
  expect(screen.getByRole('heading', {name: 'ร่มโพธิ์'})).toBeTruthy();
  expect(screen.getByLabelText('ทุนประกัน').props.value).toBe('500000');
  await press('ยืนยัน');
  expect(screen.queryByLabelText('ทุนประกัน')).toBeNull();
  expect(screen.getByText(STAFF)).toBeTruthy();
});
