/*
 * Checks the bullet's accessibility by collecting the texts that aren't hidden and comparing them
 * with the item's text.
 */
import {render, screen} from '@testing-library/react-native';
import {Bullet} from './Bullet';

test('a screen reader reads a list item as one text, without the bullet', () => {
  render(<Bullet text="ชดเชยรายวัน" />);
  const read = screen.getAllByText(/./, {includeHiddenElements: false});
  expect(read.map(({props}) => props.children)).toEqual(['ชดเชยรายวัน']);
});
