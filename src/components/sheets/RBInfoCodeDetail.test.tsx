/*
 * Opens the sheet through its ref, as a parent would, and checks which rows appear for each line
 * of business.
 */
import {act, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {RBInfoCodeDetail, type RBInfoCodeDetailHandle} from './RBInfoCodeDetail';

// `null` counts as motor insurance but a missing `type_insure` doesn't, so `{}` leads to the note
// on whom to ask.
test.each([
  ['the cover of a motor price check', {type_insure: 'ประกันรถ'}, ['ค่าเสียหายส่วนแรก', '2,500']],
  ['the cover of an older motor price check', {type_insure: null}, ['ค่าเสียหายส่วนแรก', '2,500']],
  ['the cover of a travel price check', {type_insure: 'ประกันการเดินทาง'}, ['การรักษาพยาบาล']],
  ['whom to ask if it has no line of business', {}, ['รายละเอียด', /เจ้าหน้าที่/]],
  ['whom to ask if its line of business has no rows', {type_insure: 'ประกันกลุ่ม'}, ['รายละเอียด', /เจ้าหน้าที่/]],
])('the sheet with the details of a price check shows %s', (_, order, texts) => {
  const sheet = createRef<RBInfoCodeDetailHandle>();
  render(<RBInfoCodeDetail ref={sheet} />);
  act(() => sheet.current?.open({...order, company: 'คูฟ', deduct: 2500}));
  expect(screen.getByText('ข้อมูลความคุ้มครอง คูฟ')).toBeOnTheScreen();
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  // Every case passes `deduct`, so this proves that the motor row stays hidden for other lines of
  // business.
  expect(screen.queryAllByText('ค่าเสียหายส่วนแรก')).toHaveLength(texts.includes('2,500') ? 1 : 0);
});
