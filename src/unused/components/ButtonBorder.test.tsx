import {render, screen} from '@testing-library/react-native';
import {ButtonBorder} from './ButtonBorder';

test('an outlined text has no button role', () => {
  render(<ButtonBorder title="ประกันรถ" />);
  expect(screen.queryByRole('button')).toBeNull();
});
