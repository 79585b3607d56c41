import {dropDownHolder} from './dropDownHolder';
import {told} from './told';

const answer = (success: boolean, message: string) => ({success, message, result: 1});

test.each([
  ['a success', Promise.resolve(answer(true, 'x')), true, []],
  ['a refusal', Promise.resolve(answer(false, 'รหัสไม่ถูกต้อง')), false, ['รหัสไม่ถูกต้อง']],
  ['a failure', Promise.reject(answer(false, 'ไม่พบข้อมูล')), false, ['ไม่พบข้อมูล']],
])('%s', async (_, asked, isGiven, shown) => {
  const alert = jest.fn();
  dropDownHolder.setDropDown(alert);
  expect(Boolean(await told(asked))).toBe(isGiven);
  expect(alert.mock.calls.map(([{header}]) => header)).toEqual(shown);
});
