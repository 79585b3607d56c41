import {openScreen} from '@test/openScreen';
import {render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {lazyScreen} from './lazyScreen';

const Page = ({name}: {name: string}) => <Text>{name}</Text>;

test('offers a retry if a screen fails to load', async () => {
  const load = jest
    .fn(async () => ({default: () => <Page name="รอแจ้งงาน" />}))
    .mockRejectedValueOnce(new Error('offline'));
  const app = await openScreen(lazyScreen(load));
  await app.press('กลับหน้าหลัก');
  expect(app.moves).toEqual([['dispatch', 'Login', {}]]);
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText('รอแจ้งงาน')).toBeOnTheScreen();
});

test('a preloaded screen opens immediately', async () => {
  const Later = lazyScreen(async () => ({default: Page}));
  await Later.preload();
  render(<Later name="หน้าหลัก" />);
  expect(screen.getByText('หน้าหลัก')).toBeOnTheScreen();
});
