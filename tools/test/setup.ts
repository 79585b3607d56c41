import mockStore from '@react-native-async-storage/async-storage/jest/async-storage-mock';
import type {ReactNode} from 'react';

jest.mock('@react-native-async-storage/async-storage', () => mockStore);

// Parts of a phone that a test machine lacks. Tests of what needs them bring their own.
jest.mock('react-native-blob-util', () => ({__esModule: true, default: {}}));
jest.mock('react-native-share', () => ({__esModule: true, default: {}}));

/** A row that slides off its buttons has them beside it. A test opens it by the event "swipeableWillOpen". */
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => {
  const {createElement, Fragment} = require('react');
  return {
    __esModule: true,
    default: ({children, renderRightActions}: {children: ReactNode; renderRightActions: () => ReactNode}) =>
      createElement(Fragment, null, children, renderRightActions()),
  };
});

// Nothing plays: an animation is moved by the phone.
jest.mock('lottie-react-native', () => ({__esModule: true, default: () => null}));

// Icons are pictures out of fonts that load first, statistics go to a service, and nothing is laid out: nothing that a
// test looks at.
jest.mock('@/platform/Glyph', () => ({Glyph: () => null}));
jest.mock('@/platform/topsIn', () => ({topsIn: jest.fn(async (_page, views) => views.map(() => 0))}));
jest.mock('@/platform/analytics', () => ({
  analytics: {screen: async () => {}, user: async () => {}, userProperty: async () => {}},
}));

/** What the games write down for their developers, with each play and each way back that they keep closed. */
const fromGames = /^(\d+ \d+|Do not press back button)$/;
const {log} = console;
console.log = (...parts) => {
  if (!fromGames.test(parts.join(' '))) log(...parts);
};
