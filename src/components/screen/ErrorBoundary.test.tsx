/*
 * Renders a screen that throws while `profile` is undefined, which brings up the error message
 * with its buttons. Going home leaves the message in place, so the retry can then render the
 * screen with a profile.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {screenWrapper} from './screenWrapper';

test('offers a retry if a screen fails to render', async () => {
  // React logs errors that a boundary catches, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let profile: {name: string} | undefined;
  const app = await openScreen(screenWrapper()(() => <Text>{profile!.name}</Text>));
  await app.press('กลับหน้าหลัก');
  expect(app.moves).toEqual([['dispatch', 'Login', {}]]);
  profile = {name: 'มานี'};
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText('มานี')).toBeOnTheScreen();
});
