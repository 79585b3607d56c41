import mockStore from '@react-native-async-storage/async-storage/jest/async-storage-mock';

jest.mock('@react-native-async-storage/async-storage', () => mockStore);

// Parts of a phone that a test machine lacks. Tests of what needs them bring their own.
jest.mock('react-native-blob-util', () => ({__esModule: true, default: {}}));
jest.mock('react-native-share', () => ({__esModule: true, default: {}}));

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

// Icons are pictures out of fonts that load first, and statistics go to a service: nothing that a test looks at.
jest.mock('@/platform/Glyph', () => ({Glyph: () => null}));
jest.mock('@/platform/analytics', () => ({
  analytics: {screen: async () => {}, user: async () => {}, userProperty: async () => {}},
}));
