/*
 * Checks the upright window size, the limits within which a layout still suits a resized window,
 * and that equal columns don't wrap. The first test loads a fresh copy of the module for each
 * case, while the others use the copy imported here.
 */
import {columnWidth, suitsWidth, width} from './scaling';

// In split-screen mode, the 411 × 300 window is wider than high, but the display is upright, so
// the width stays 411 instead of becoming 300.
test.each([
  ['a phone', [375, 812], [375, 812], [375, false]],
  ['a phone in split-screen mode', [411, 300], [411, 890], [411, false]],
  ['a tablet', [768, 1024], [768, 1024], [768, true]],
  ['a tablet in landscape orientation', [1024, 768], [1024, 768], [768, true]],
])('for %s with the window %j and the display %j, [width, isTablet] is %j', (_, window, display, expected) => {
  // `width` and `isTablet` are calculated while the module loads, so the sizes must be mocked
  // before it is required.
  jest.isolateModules(() => {
    const {Dimensions}: typeof import('react-native') = require('react-native');
    const sizeOf = ([width, height]: number[]) => ({width, height, scale: 2, fontScale: 1});
    jest.spyOn(Dimensions, 'get').mockImplementation((of) => sizeOf(of === 'window' ? window : display));
    const {width, isTablet}: typeof import('./scaling') = require('./scaling');
    expect([width, isTablet]).toEqual(expected);
  });
});

test('on an iPad, the layout suits the window after its width has changed by 12 %, but not by 20 %', () => {
  expect([0.88, 1.12, 0.8, 1.2].map((share) => suitsWidth(width * share))).toEqual([true, true, false, false]);
});

test('seven columns fit into one row at every screen width', () => {
  // Calculates the total width like Yoga, which rounds to 32-bit numbers.
  const totalWidth = (rowWidth: number) => {
    const percentage = Math.fround(Number.parseFloat(columnWidth(7)));
    const width = Math.fround(Math.fround(percentage * rowWidth) * Math.fround(0.01));
    return Array.from({length: 7}).reduce<number>((sum) => Math.fround(sum + width), 0);
  };
  // Covers 200 to 1199.75 in steps of a quarter.
  const rowWidths = Array.from({length: 4000}, (_, index) => 200 + index / 4);
  expect(rowWidths.filter((rowWidth) => totalWidth(rowWidth) > rowWidth)).toEqual([]);
});
