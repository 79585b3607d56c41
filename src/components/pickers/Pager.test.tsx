import {act, render, screen} from '@testing-library/react-native';
import {Pager} from './Pager';

test('pages can be swiped while a thumb rests on the screen', () => {
  const onChange = jest.fn();
  render(<Pager count={3} page={0} width={300} onChange={onChange} renderPage={() => null} />);
  const {props} = screen.UNSAFE_root.find((part) => part.props.onMoveShouldSetResponderCapture);

  const touch = (x: number, time: number) => ({
    touchActive: true,
    currentPageX: x,
    currentPageY: 0,
    currentTimeStamp: time,
    previousPageX: x + 20,
    previousPageY: 0,
    previousTimeStamp: time - 16,
  });
  /** Creates the event of a moving finger while a thumb rests on the screen. */
  const tell = (x: number, time: number, numberActiveTouches = 2, thumb = touch(10, 1)) => ({
    nativeEvent: {touches: Array(numberActiveTouches)},
    touchHistory: {
      touchBank: [thumb, touch(x, time)],
      numberActiveTouches,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: Math.max(time, thumb.currentTimeStamp),
    },
  });
  act(() => {
    props.onStartShouldSetResponderCapture(tell(280, 100));
    expect(props.onMoveShouldSetResponderCapture(tell(260, 116))).toBe(true);
    props.onResponderGrant(tell(260, 116));
    for (let step = 1; step < 6; step++) props.onResponderMove(tell(260 - 20 * step, 116 + 16 * step));
    props.onResponderEnd(tell(160, 212, 1));
    // The thumb also moves a little when it is lifted. This must not turn another page.
    props.onResponderMove(tell(160, 212, 1, touch(-10, 228)));
    props.onResponderRelease(tell(160, 212, 0));
  });
  expect(onChange.mock.calls).toEqual([[1]]);
});
