/*
 * Renders each floating button inside a fixed lower inset of 34, first as a phone and then as a
 * tablet. The inset must be added in both layouts.
 */
import {render, screen} from '@testing-library/react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {normalize} from '@/core/scaling';
import {ButtonAdd} from './ButtonAdd';
import {ButtonFilterDate} from './ButtonFilterDate';
import {ButtonLine} from './ButtonLine';

let mockTablet = false;
// A getter, so that each read of `isTablet` sees the current `mockTablet`; a plain value would
// stay fixed.
jest.mock('@/core/scaling', () =>
  Object.defineProperty({...jest.requireActual('@/core/scaling')}, 'isTablet', {get: () => mockTablet}),
);

test.each(Object.entries({ButtonAdd, ButtonFilterDate, ButtonLine}))('%s stays above the gesture bar', (_, Button) => {
  const inset = 34;
  const draw = () => (
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: inset, left: 0}}>
      <Button />
    </SafeAreaInsetsContext>
  );
  render(draw());
  expect(screen.root).toHaveStyle({position: 'absolute', bottom: normalize(30) + inset});
  mockTablet = true;
  render(draw());
  expect(screen.root).toHaveStyle({position: 'relative', marginBottom: normalize(8) + inset});
  // The flag is shared by all rows, and the next one starts as a phone.
  mockTablet = false;
});
