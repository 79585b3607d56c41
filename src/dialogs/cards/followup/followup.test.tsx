/*
 * Checks the two cards that open the reply sheet, from the press on a row to the text in the
 * sheet. The reminders vary status, `remark` and reply date; the other test checks that a problem
 * and a requested change lead to different places.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {type Navigator, navigationStore} from '@/core/navigation/navigationStore';
import {AccorDetailFollowIns} from './AccorDetailFollowIns';
import {AccorEndorse} from './AccorEndorse';

/**
 * Dates are shown with a two-digit Buddhist year: 2024 + 543 = 2567, so 29 February appears as
 * 29/02/67.
 */
const chase = {num_click: 1, date_click: '2024-02-29 09:05:00', date_return: '2024-03-05 14:20:00', status: 'active'};

// Only the first case has everything a readable reply needs. The last one has a date and a
// `remark`, but its status keeps it red and locked.
test.each([
  [{remark: 'yes'}, '05/03/67 14:20', '#222', true],
  [{remark: ''}, 'ไม่มีการตอบกลับ', '#222', false],
  [{remark: 'yes', date_return: null}, 'รอการตอบกลับ', '#222', false],
  [{status: 'wait', date_return: ''}, 'รอการตอบกลับ', '#f41f2c', false],
  [{status: 'wait', remark: 'yes'}, '05/03/67 14:20', '#f41f2c', false],
])('a reminder with %j shows "%s" in the colour %s', (more, answered, color, canRead) => {
  render(<AccorDetailFollowIns item={[{...chase, remarks: 'ส่งแล้ว', ...more}]} head={{}} />);
  expect(screen.getByText(answered)).toHaveStyle({color});
  expect(screen.getByText('29/02/67 09:05')).toHaveStyle({color});
  fireEvent.press(screen.getByRole('button', {name: 'ดู'}));
  // Pressing a disabled button does nothing, so the reply's text shows whether the button worked.
  expect(screen.queryByText('ส่งแล้ว') !== null).toBe(canRead);
});

test('pressing a reported problem opens the reply sheet', () => {
  const navigate = jest.fn();
  navigationStore.setNavigation({navigate} as unknown as Navigator);
  const problem = {quo_num: 'KV1', type: 'งานติดปัญหา', datetime: '2024-03-05 14:20:00', reply_reject: 'แนบใหม่'};
  const change = {quo_num: 'KV1', type: 'แจ้งสลักหลัง', status: 'wait-endorse'};
  render(<AccorEndorse item={[problem, change]} />);
  const [first, second] = screen.getAllByRole('link', {name: 'กดเพื่อดูข้อมูล'});
  // The change is pressed first, while the sheet is still closed. That way, the missing reply text
  // proves that a change only navigates.
  fireEvent.press(second);
  expect(navigate.mock.calls).toEqual([['PreviewEndorse', {item: change}]]);
  expect(screen.queryByText('แนบใหม่')).toBeNull();
  fireEvent.press(first);
  expect(screen.getByText('แนบใหม่')).toBeTruthy();
  expect(screen.getByText('ข้อความตอบกลับ  วันที่ 05/03/67 14:20')).toBeTruthy();
});
