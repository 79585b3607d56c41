import {render, screen} from '@testing-library/react-native';
import {Path, Rect} from 'react-native-svg';
import {QrCode, qrPath} from './QrCode';

/** Returns part of a row of the QR code as a string, with "1" for dark modules and "0" for light ones. */
const row = (path: string, y: number, from: number, to: number) =>
  Array.from({length: to - from}, (_, at) => (path.includes(`M${from + at} ${y}h`) ? 1 : 0)).join('');

test('the QR code has a margin, three corner patterns and space for the logo', () => {
  const {path, side} = qrPath('0002010102123063TH', 0.13);
  const last = side - 4;
  const corner = ['1111111', '1000001', '1011101', '1011101', '1011101', '1000001', '1111111'];
  for (const [line, modules] of corner.entries()) {
    expect(row(path, 4 + line, 0, 12)).toBe(`0000${modules}0`);
    expect(row(path, 4 + line, last - 8, side)).toBe(`0${modules}0000`);
    expect(row(path, last - 7 + line, 0, 12)).toBe(`0000${modules}0`);
  }
  const middle = Math.floor(side / 2);
  for (const y of [middle - 1, middle, middle + 1]) expect(row(path, y, middle - 1, middle + 2)).toBe('000');
  expect(qrPath('0002010102123063TH').path.length).toBeGreaterThan(path.length);
});

test('the QR code contains no pure black or white', () => {
  render(<QrCode value="0002010102123063TH" size={200} aria-label="QR" />);
  const ground = screen.UNSAFE_getByType(Rect);
  const modules = screen.UNSAFE_getByType(Path);
  expect([ground.props.fill, modules.props.fill]).toEqual(['#fefefe', '#010101']);
});
