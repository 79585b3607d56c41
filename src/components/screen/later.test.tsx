import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {later} from './later';

const Page = ({name}: {name: string}) => <Text>{name}</Text>;

test('a screen that cannot be loaded offers to try again', async () => {
  const load = jest.fn(async () => ({default: Page})).mockRejectedValueOnce(new Error('offline'));
  const Later = later(load);
  render(<Later name="รอแจ้งงาน" />);
  fireEvent.press(await screen.findByRole('button', {name: 'ลองอีกครั้ง'}));
  expect(await screen.findByText('รอแจ้งงาน')).toBeOnTheScreen();
});

test('a screen loaded ahead opens at once', async () => {
  const Later = later(async () => ({default: Page}));
  await Later.preload();
  render(<Later name="หน้าหลัก" />);
  expect(screen.getByText('หน้าหลัก')).toBeOnTheScreen();
});
