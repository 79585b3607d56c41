/*
 * Renders the list first as a phone and then as a tablet, and checks whether the filters sit
 * outside or inside the `FlatList`. The flag `mockTablet` feeds the mocked `isTablet`, so it has
 * to be set before a render.
 */
import {render, screen, within} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {Text} from '@/platform/Text';
import {FilteredList} from './FilteredList';

/**
 * The prefix `mock` lets the hoisted `jest.mock` factory refer to this variable.
 */
let mockTablet = false;
// A getter, as a plain value would be fixed once the mock is created.
jest.mock('@/core/scaling', () =>
  Object.defineProperty({...jest.requireActual('@/core/scaling')}, 'isTablet', {get: () => mockTablet}),
);

const list = (rows: string[]) => (
  <FilteredList
    filters={<Text>ประเภทประกัน</Text>}
    rows={rows}
    getKey={(row) => row}
    renderRow={(row) => <Text>{row}</Text>}
    isLoading={rows.length === 0}
    hasFailed={false}
    onRefresh={() => {}}
  />
);

test('on tablets, the filters scroll away with the rows', () => {
  const isScrolled = () => !!within(screen.UNSAFE_getByType(FlatList)).queryByText('ประเภทประกัน');
  const phone = render(list(['ก']));
  expect([isScrolled(), !!screen.getByText('ประเภทประกัน')]).toEqual([false, true]);
  phone.unmount();

  mockTablet = true;
  render(list(['ก']));
  expect(isScrolled()).toBe(true);
  const scroll = jest.spyOn(screen.UNSAFE_getByType(FlatList).instance, 'scrollToOffset');
  // Emptying the list scrolls it once. The new row runs the effect again, but without a scroll.
  screen.rerender(list([]));
  screen.rerender(list(['ข']));
  expect(scroll.mock.calls).toEqual([[{offset: 0, animated: false}]]);
  // The filters are still in the list after its rows were replaced.
  expect(isScrolled()).toBe(true);
});
