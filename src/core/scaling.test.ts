test.each([
  ['a phone', [375, 812], [375, 812], [375, false]],
  ['a phone in split-screen mode', [411, 300], [411, 890], [411, false]],
  ['a tablet', [768, 1024], [768, 1024], [768, true]],
  ['a tablet in landscape orientation', [1024, 768], [1024, 768], [768, true]],
])('for %s with the window %j and the display %j, [width, isTablet] is %j', (_, window, display, expected) => {
  jest.isolateModules(() => {
    const {Dimensions}: typeof import('react-native') = require('react-native');
    const sizeOf = ([width, height]: number[]) => ({width, height, scale: 2, fontScale: 1});
    jest.spyOn(Dimensions, 'get').mockImplementation((of) => sizeOf(of === 'window' ? window : display));
    const {width, isTablet}: typeof import('./scaling') = require('./scaling');
    expect([width, isTablet]).toEqual(expected);
  });
});
