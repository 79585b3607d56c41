import 'react-native-gesture-handler/jestSetup';
import mockStore from '@react-native-async-storage/async-storage/jest/async-storage-mock';
import type {ReactNode} from 'react';

jest.mock('@react-native-async-storage/async-storage', () => mockStore);

// Native modules that don't exist on a test machine. Tests that need them bring their own mocks.
jest.mock('react-native-blob-util', () => ({__esModule: true, default: {}}));
jest.mock('react-native-share', () => ({__esModule: true, default: {}}));

/** Renders a swipeable row next to its buttons. Tests open the row by firing `swipeableWillOpen`. */
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => {
  const {createElement, Fragment} = require('react');
  return {
    __esModule: true,
    default: ({children, renderRightActions}: {children: ReactNode; renderRightActions: () => ReactNode}) =>
      createElement(Fragment, null, children, renderRightActions()),
  };
});

// Animations need native code, so tests render nothing in their place.
jest.mock('lottie-react-native', () => ({__esModule: true, default: () => null}));

// Mocks what most tests don't need: icons, positions on the screen and usage statistics.
jest.mock('@/platform/Glyph', () => ({Glyph: () => null}));
jest.mock('@/platform/measureTops', () => ({measureTops: jest.fn(async (_page, views) => views.map(() => 0))}));
jest.mock('@/platform/analytics', () => ({
  analytics: {screen: async () => {}, user: async () => {}, userProperty: async () => {}},
}));

/** What the reward games log: each play, and each blocked attempt to go back. Tests don't print these messages. */
const fromGames = /^(\d+ \d+|Do not press back button)$/;
const {log} = console;
console.log = (...parts) => {
  if (!fromGames.test(parts.join(' '))) log(...parts);
};
