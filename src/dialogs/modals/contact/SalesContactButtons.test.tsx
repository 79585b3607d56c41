import {render, screen} from '@testing-library/react-native';
import {SalesContactButtons} from './SalesContactButtons';

test("the buttons keep their places when the salesperson's data arrive", () => {
  const links = () => screen.getAllByRole('link').map(({props}) => props.accessibilityLabel);
  const {rerender} = render(<SalesContactButtons />);
  expect(links()).toEqual(['โทร', 'LINE']);
  rerender(<SalesContactButtons contact={{tel: '0812345678', mem: 'KV2'}} />);
  expect(links()).toEqual(['โทร 081-234-5678', 'LINE @KV2']);
});
