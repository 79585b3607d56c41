import {render, screen} from '@testing-library/react-native';
import {Glyph} from './Glyph';

jest.unmock('@/platform/Glyph');

jest.mock('expo-font', () => ({loadAsync: async () => {}, isLoaded: () => true}));

test.each([
  ['Feather', 'home'],
  ['Ionicons', 'ios-chatbubble-ellipses-outline'],
  ['AntDesign', 'closecircleo'],
  ['MaterialCommunityIcons', 'application-import'],
] as const)('%s draws "%s"', async (set, name) => {
  render(<Glyph set={set} name={name} size={20} />);
  // A set draws a question mark for a name that it doesn't know.
  expect(await screen.findByText(/^[^?]$/u, {includeHiddenElements: true}, {timeout: 4000})).toBeTruthy();
});
