import mockStore from '@react-native-async-storage/async-storage/jest/async-storage-mock';

jest.mock('@react-native-async-storage/async-storage', () => mockStore);

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
