/*
 * Checks that themes are merged value by value and that text styles get the right sizes.
 */
import {font} from './tables';
import {mergeTheme} from './theme';

test("the app's theme overrides individual values of the kit's theme", () => {
  const app = {color: {green: '#00b02a', btn_main: ['#111', '#222', '#333'], extra: '#444'}, size: undefined, fnc: {}};
  const theme = mergeTheme(app);

  expect(theme.color).toMatchObject({...app.color, red_main: '#f41f2c'});
  expect(theme.size.s45).toBe(47);
  expect(theme.fnc).not.toBe(app.fnc);
  expect(mergeTheme().color.green).toBe('#02BC7D');
});

test('the theme has 49 text styles', () => {
  expect(Object.keys(font)).toHaveLength(49);
  // `Regular16` uses `s16`, which is 18. The other two are exceptions that use `s28` and `s42`.
  expect([font.Regular16, font.Medium24, font.Medium41].map(({fontSize}) => fontSize)).toEqual([18, 30, 44]);
});
