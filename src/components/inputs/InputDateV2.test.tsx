import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormField} from '@/core/types/form';
import {InputDateV2} from './InputDateV2';

jest.mock('@/platform/Glyph', () => ({Glyph: () => null}));
jest.mock('@/core/net/request', () => ({POST: jest.fn(async () => ({success: true, result: {}}))}));

const field: FormField = {type: 'DATE_V2', ref: 'start_date', label: 'วันที่', format: 'date'};
const isOpenFor = (day: string) => !screen.getByLabelText(day).props.accessibilityState.disabled;

test.each([['2024-05-10'], [new Date(2024, 4, 10)], [new Date(2024, 4, 10, 14)]])(
  'from %s on, that day is the first that can be chosen',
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

test('a start before the first day is moved, and the end with it', async () => {
  const onChangeText = jest.fn();
  const item = {...field, firstDate: '2024-05-10', lastDate: '2024-05-20'};
  render(<InputDateV2 item={item} value="2024-05-03" onChangeText={onChangeText} />);
  await act(async () => {});
  expect(onChangeText.mock.calls).toEqual([
    ['start_date', new Date(2024, 4, 10), item],
    ['end_date', new Date(2024, 4, 13), item],
  ]);
  expect(POST).toHaveBeenLastCalledWith('/default/check_holiday', {
    full_day: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
  });
});
