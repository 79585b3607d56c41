import {waitFor} from '@testing-library/react-native';
import {useLayoutEffect} from 'react';
import {create} from 'react-test-renderer';
import {AnyGlyph} from './AnyGlyph';

const mockFont = {arrive: () => {}, load: jest.fn()};
// On a second request, browsers report the font as loaded.
mockFont.load.mockResolvedValue(undefined).mockReturnValueOnce(
  new Promise<void>((resolve) => {
    mockFont.arrive = resolve;
  }),
);
jest.mock('expo-font', () => ({loadAsync: () => mockFont.load(), isLoaded: () => true}));

/**
 * Makes the font available as soon as the icon next to this component is rendered. Then keeps React busy, so that
 * effects run later.
 */
function Arrival() {
  useLayoutEffect(() => {
    mockFont.arrive();
    const end = Date.now() + 20;
    while (Date.now() < end);
  }, []);
  return null;
}

test('renders icons as soon as their icon set has loaded', async () => {
  // The test needs real time to keep React busy, and no `act`, which would run the effects together with the render.
  jest.useRealTimers();
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false});
  const glyph = <AnyGlyph set="Feather" name="anchor" size={20} />;
  const options = {unstable_isConcurrent: true, createNodeMock: () => null};
  const draw = (element: React.ReactElement) => create(element, options);
  draw(glyph);
  await waitFor(() => expect(mockFont.load).toHaveBeenCalled());
  const second = draw(glyph);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(second.toJSON()).toMatchObject({type: 'View'});

  const late = draw(
    <>
      {glyph}
      <Arrival />
    </>,
  );
  await waitFor(() => expect(late.toJSON()).toMatchObject({type: 'Text'}));
});
