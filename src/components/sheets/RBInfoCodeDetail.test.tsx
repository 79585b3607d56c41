import {act, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {RBInfoCodeDetail, type RBInfoCodeDetailHandle} from './RBInfoCodeDetail';

test.each([
  ['a motor order', {type_insure: 'ประกันรถ'}, ['ค่าเสียหายส่วนแรก', '2,500']],
  ['an older motor order', {type_insure: null}, ['ค่าเสียหายส่วนแรก', '2,500']],
  ['a travel order', {type_insure: 'ประกันการเดินทาง'}, ['การรักษาพยาบาล']],
  ['an order that names no line', {}, ['รายละเอียด', /เจ้าหน้าที่/]],
  ['an order of a line without rows', {type_insure: 'ประกันกลุ่ม'}, ['รายละเอียด', /เจ้าหน้าที่/]],
])('%s shows the rows of its line', (_, order, texts) => {
  const sheet = createRef<RBInfoCodeDetailHandle>();
  render(<RBInfoCodeDetail ref={sheet} />);
  act(() => sheet.current?.open({...order, company: 'คูฟ', deduct: 2500}));
  expect(screen.getByText('ข้อมูลความคุ้มครอง คูฟ')).toBeOnTheScreen();
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryAllByText('ค่าเสียหายส่วนแรก')).toHaveLength(texts.includes('2,500') ? 1 : 0);
});
