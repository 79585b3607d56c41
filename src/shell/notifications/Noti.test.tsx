import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {POST} from '@/core/net/request';
import Noti from './Noti';

let mockFocus = () => {};
jest.mock('@react-navigation/native', () => ({
  useRoute: () => ({name: 'Noti'}),
  useFocusEffect: (effect: () => void) => {
    mockFocus = effect;
    jest.requireActual('react').useEffect(effect, [effect]);
  },
}));
jest.mock('@/core/net/request', () => ({POST: jest.fn()}));

const notice = {no: 1, title: 'งานใหม่', description: '', datestart: '2026-03-14 09:26:53', type: 'PAY', data: '{}'};
const answer = (result: object[]) => jest.mocked(POST).mockResolvedValueOnce({success: true, result, message: ''});
const fail = () => jest.mocked(POST).mockRejectedValueOnce(new Error('offline'));

test('a failure is not taken for an empty list, and a later one leaves the list as it was', async () => {
  fail();
  render(<Noti />);
  answer([]);
  fireEvent.press(await screen.findByRole('button', {name: 'ลองอีกครั้ง'}));
  expect(await screen.findByText('ไม่มีการแจ้งเตือน')).toBeOnTheScreen();

  answer([notice]);
  await act(async () => mockFocus());
  fail();
  await act(async () => mockFocus());
  expect(screen.getByText('งานใหม่')).toBeOnTheScreen();
  expect(POST).toHaveBeenCalledTimes(4);
});
