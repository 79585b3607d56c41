/*
 * Opens the option sheet for a field inside a row, types an amount and picks the offered option.
 * The two cases show where the sheet takes its settings from: the field first, then the row.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import type {FormField} from '@/core/types/form';
import {KuvProvider} from '../theme/KuvProvider';
import {SelectForm, type SelectFormHandle} from './SelectForm';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [
    "the field's settings even if the row has others",
    {addon: true, format: 'phone_number'},
    {addon: true, format: 'money'},
    'เพิ่ม 1,500',
  ],
  ["the row's settings if the field has none", {addon: true, format: 'money'}, {}, 'เพิ่ม 1,500'],
])('the option sheet of a field in a row uses %s', async (_, row, own, offer) => {
  // The typed text is stored under both `labelKey` and `valueKey`, hence `name` and `code` in the
  // result.
  const child: FormField = {ref: 'year', placeholder: 'ปีจดทะเบียน', labelKey: 'name', valueKey: 'code', ...own};
  const sheet = createRef<SelectFormHandle>();
  const fnCallback = jest.fn();
  render(
    <KuvProvider>
      <SelectForm ref={sheet} fnCallback={fnCallback} />
    </KuvProvider>,
  );

  act(() => sheet.current?.open({type: 'ROW', rowitems: [{ref: 'model'}, child], ...row}, [{name: '2567'}], 'year'));
  expect(screen.getByText('ปีจดทะเบียน')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByPlaceholderText('ค้นหา'), '1500');
  fireEvent.press(screen.getByText(offer));

  // The callback waits 250 ms for the sheet to close, so it is still silent at 249.
  await act(() => jest.advanceTimersByTimeAsync(249));
  expect(fnCallback).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  // Expects the plain `child`, without settings from the row.
  expect(fnCallback).toHaveBeenCalledWith(child, {name: '1500', code: '1500'}, undefined, 'year');
});
