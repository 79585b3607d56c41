/*
 * Fills in the registration form, submits it and checks the request body and the move to the
 * sign-in screen.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {Register} from './Register';

const REGISTER = '/auth/register';

test('sends the phone number as digits', async () => {
  const app = await openScreen(Register, {answers: {[REGISTER]: {}}});
  // The phone number is entered twice, with Thai digits and dashes. The second entry has 11
  // digits, but the request must contain only the ten of "0812345678".
  for (const [label, text] of [
    ['ชื่อ-นามสกุล', 'มานี มีนา'],
    ['เบอร์โทรศัพท์', '๐๘๑-234-5678'],
    ['เบอร์โทรศัพท์', '๐๘๑-234-56789'],
    ['อีเมลผู้ใช้งาน', 'manee-m@example.com'],
    ['รหัสผ่าน', 'a-1,5'],
    ['ยืนยันรหัสผ่าน', 'a-1,5'],
  ])
    await app.type(label, text);
  // A `maxLength` would truncate a pasted number that contains dashes.
  expect(screen.getByLabelText('เบอร์โทรศัพท์').props.maxLength).toBeUndefined();
  await app.press('ยืนยัน');
  // The body has no `confirm_password`, and the dashes in the email and password are kept.
  expect(app.requests.map(({body}) => body)).toEqual([
    {name: 'มานี มีนา', tel: '0812345678', email: 'manee-m@example.com', password: 'a-1,5'},
  ]);
  expect(app.moves).toEqual([['dispatch', 'Login', {}]]);
});
