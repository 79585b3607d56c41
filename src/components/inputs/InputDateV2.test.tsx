import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormField, ValueMap} from '@/core/types/form';
import {InputDateV2} from './InputDateV2';

jest.mock('@/core/net/request', () => ({POST: jest.fn(async () => ({success: true, result: {}}))}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
let mockIsOffline = false;
jest.mock('@/components/pickers/DatePickerModal', () => {
  if (mockIsOffline) throw new Error('offline');
  return jest.requireActual('@/components/pickers/DatePickerModal');
});

const field: FormField = {type: 'DATE_V2', ref: 'start_date', label: 'วันที่', format: 'date'};
const isOpenFor = (day: string) => !screen.getByLabelText(day).props.accessibilityState.disabled;

test('if the calendar fails to load at the first tap, a second tap opens it', async () => {
  mockIsOffline = true;
  render(<InputDateV2 item={field} value="2024-05-10" onChangeText={jest.fn()} />);
  const tap = () => act(async () => fireEvent.press(screen.getByLabelText('วันที่')));
  await tap();
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('พฤษภาคม 2024')).toBeNull();
  mockIsOffline = false;
  await tap();
  expect(screen.getByText('พฤษภาคม 2024')).toBeTruthy();
});

test.each([['2024-05-10'], [new Date(2024, 4, 10)], [new Date(2024, 4, 10, 14)]])(
  'offers no day before the first allowed date (%s)',
  async (firstDate) => {
    const onChangeText = jest.fn();
    sessionStore.set({holiday: ['2024-05-13']});
    render(<InputDateV2 item={{...field, firstDate, lastDate: '2024-05-20'}} onChangeText={onChangeText} />);
    fireEvent.press(screen.getByLabelText('วันที่'));
    expect(await screen.findByText('พฤษภาคม 2024')).toBeTruthy();
    expect(['9', '10', '20', '21'].map((day) => isOpenFor(`${day} พฤษภาคม 2024`))).toEqual([false, true, true, false]);
    expect(screen.getAllByText('วันหยุด')).toHaveLength(1);

    await act(async () => fireEvent.press(screen.getByLabelText('14 พฤษภาคม 2024')));
    fireEvent.press(screen.getByText('ตกลง'));
    expect(onChangeText.mock.calls).toEqual([['start_date', new Date(2024, 4, 14)]]);
  },
);

/**
 * A screen that adds each change to the answers of its last render, so a second change in the same render overwrites
 * the first.
 */
function Journey() {
  const [answers, setAnswers] = useState<ValueMap>({start_date: '2024-05-03', end_date: '2024-05-11'});
  const limits = {firstDate: '2024-05-10', lastDate: '2024-05-20'};
  return [field, {...field, ref: 'end_date', label: 'กลับ'}].map(({ref = '', ...item}) => (
    <InputDateV2
      key={ref}
      item={{...item, ...limits, ref}}
      value={answers[ref]}
      onChangeText={(changed, value) => setAnswers({...answers, [changed]: value})}
    />
  ));
}

test('moves a journey to the first allowed date if its start date is too early', async () => {
  render(<Journey />);
  await act(async () => {});
  expect(['วันที่', 'กลับ'].map((label) => screen.getByLabelText(label).props.accessibilityValue.text)).toEqual([
    '10-05-2567',
    '13-05-2567',
  ]);
  expect(POST).toHaveBeenLastCalledWith('/default/check_holiday', {
    full_day: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
  });
});
