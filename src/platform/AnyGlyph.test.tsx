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
] as const)('renders the %s icon %s without loading its icon set', (set, name) => {
  render(<AnyGlyph set={set} name={name} size={20} />);
  expect(screen.getByText(/^[\ue000-\uf8ff]$/, hidden)).toHaveStyle({fontFamily: 'Glyphs', fontSize: 20});
  expect(mockLoad).not.toHaveBeenCalled();
});

test('loads the icon set for an icon that is not bundled with the app', async () => {
  render(<AnyGlyph set="MaterialCommunityIcons" name="airplane" size={20} />);
  // An icon set renders a question mark for an unknown name.
  expect(await screen.findByText(/^[^?]$/u, hidden)).toBeTruthy();
  expect(mockLoad).toHaveBeenCalled();
});
