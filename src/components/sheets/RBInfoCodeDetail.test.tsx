import {act, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {RBInfoCodeDetail, type RBInfoCodeDetailHandle} from './RBInfoCodeDetail';

test.each([
  ['a motor price check', {type_insure: 'ประกันรถ'}, ['ค่าเสียหายส่วนแรก', '2,500']],
  ['an older motor price check', {type_insure: null}, ['ค่าเสียหายส่วนแรก', '2,500']],
  ['a travel price check', {type_insure: 'ประกันการเดินทาง'}, ['การรักษาพยาบาล']],
  ['a price check without a line of business', {}, ['รายละเอียด', /เจ้าหน้าที่/]],
  ['a price check of a line of business without cover rows', {type_insure: 'ประกันกลุ่ม'}, ['รายละเอียด', /เจ้าหน้าที่/]],
])('shows the cover, or where to ask about it, for %s', (_, order, texts) => {
  const sheet = createRef<RBInfoCodeDetailHandle>();
  render(<RBInfoCodeDetail ref={sheet} />);
  act(() => sheet.current?.open({...order, company: 'คูฟ', deduct: 2500}));
  expect(screen.getByText('ข้อมูลความคุ้มครอง คูฟ')).toBeOnTheScreen();
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryAllByText('ค่าเสียหายส่วนแรก')).toHaveLength(texts.includes('2,500') ? 1 : 0);
});
