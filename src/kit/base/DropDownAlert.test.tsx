/*
 * Renders the app's own alert next to a dialog, which brings a second one through its overlay, and
 * closes the dialog while a message is showing. Fake timers let the test step through the
 * animations and the message's display time.
 */
import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {alertLayers} from './alertLayers';
import {DropDownAlert} from './DropDownAlert';
import {ModalFrame} from './ModalFrame';

const App = ({hasDialog}: {hasDialog: boolean}) => (
  <>
    <DropDownAlert />
    <ModalFrame visible={hasDialog}>
      <Text>ถาม</Text>
    </ModalFrame>
  </>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('keeps showing an alert after the dialog below it has closed', () => {
  const {rerender} = render(<App hasDialog />);
  act(() => alertLayers.show({type: 'warn', header: 'ไม่สำเร็จ'}));
  expect(screen.getAllByRole('alert')).toHaveLength(1);

  rerender(<App hasDialog={false} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getAllByText('ไม่สำเร็จ')).toHaveLength(1);
  // Two separate steps, as React applies updates when `act` ends, and timers started by them only
  // run in the next one.
  act(() => jest.advanceTimersByTime(1000));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('ไม่สำเร็จ')).toBeNull();
});
