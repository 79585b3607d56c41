import {render, screen} from '@testing-library/react-native';
import {ButtonBorder} from './ButtonBorder';

test('an outlined text is no button', () => {
  render(<ButtonBorder title="ประกันรถ" />);
  expect(screen.queryByRole('button')).toBeNull();
});
