import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {openLink} from '@/platform/openLink';
import {ModalEventDetail, type ModalEventDetailHandle} from './ModalEventDetail';

jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));
jest.mock('@/core/config', () => ({settings: {mapDirections: 'https://map/?to='}}));

test('shows the times of an event and opens its links', () => {
  const dialog = createRef<ModalEventDetailHandle>();
  render(<ModalEventDetail ref={dialog} />);
  act(() =>
    dialog.current?.openModal({
      topic: 'อบรม',
      name: '',
      time: '',
      date_start: '2026-03-04T02:00:00Z',
      date_end: '2026-03-04T05:00:00Z',
      meeting: 'https://meet/1',
      location: 'ห้อง 1 & 2',
      detail: 'ดู https://a.b/c\nก่อนเริ่ม',
    }),
  );
  expect(screen.getByText('04 March 2026 09:00')).toBeTruthy();
  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  expect(jest.mocked(openLink).mock.calls.flat()).toEqual([
    'https://meet/1',
    'https://map/?to=%E0%B8%AB%E0%B9%89%E0%B8%AD%E0%B8%87%201%20%26%202',
    'https://a.b/c',
  ]);
});
