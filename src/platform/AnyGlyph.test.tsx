import {render, screen} from '@testing-library/react-native';
import {AnyGlyph} from './AnyGlyph';

jest.unmock('@/platform/Glyph');

const mockLoad = jest.fn(async () => {});
jest.mock('expo-font', () => ({loadAsync: () => mockLoad(), isLoaded: () => true}));

const hidden = {includeHiddenElements: true};

test.each([
  ['Feather', 'home'],
  ['Ionicons', 'ios-chatbubble-ellipses-outline'],
  ['AntDesign', 'closecircleo'],
] as const)("%s's %s comes with the app", (set, name) => {
  render(<AnyGlyph set={set} name={name} size={20} />);
  expect(screen.getByText(/^[\ue000-\uf8ff]$/, hidden)).toHaveStyle({fontFamily: 'Glyphs', fontSize: 20});
  expect(mockLoad).not.toHaveBeenCalled();
});

test('another glyph brings its set', async () => {
  render(<AnyGlyph set="MaterialCommunityIcons" name="airplane" size={20} />);
  // A set draws a question mark for a name that it doesn't know.
  expect(await screen.findByText(/^[^?]$/u, hidden)).toBeTruthy();
  expect(mockLoad).toHaveBeenCalled();
});
