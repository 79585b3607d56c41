/*
 * Renders the carousel without news, then with two items, and checks the number of links and the
 * URL that a press opens.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {GestureRoot} from '@/platform/GestureRoot';
import {openLink} from '@/platform/openLink';
import {CarouselNews} from './CarouselNews';

jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));

/**
 * The title also ends the URL, so the URL passed to the mock shows which of the items was pressed.
 */
const news = (title: string) => ({image: 'https://a.b/c.png', title, description: `https://a.b/${title}`});

test('renders each news item as a link to its URL', () => {
  render(<CarouselNews data={[]} classicDesign={false} />, {wrapper: GestureRoot});
  expect(screen.queryAllByRole('link')).toEqual([]);
  screen.rerender(<CarouselNews data={[news('1'), news('2')]} classicDesign={false} />);
  expect(screen.getAllByRole('link')).toHaveLength(2);
  fireEvent.press(screen.getByLabelText('2'));
  expect(openLink).toHaveBeenCalledWith('https://a.b/2');
});
