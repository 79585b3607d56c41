/**
 * Checks when `covidTestFill` returns data, loading it anew with the given trigger and build flag.
 * The reset must come first, or `require` would return the cached module with the settings of an
 * earlier call.
 */
const fill = (trigger: string, firstName: string, isDevelopment = true) => {
  jest.resetModules();
  jest.doMock('@/core/config', () => ({settings: {covidTestTrigger: trigger}}));
  Object.assign(globalThis, {__DEV__: isDevelopment});
  const {covidTestFill} = require('./covidTestFill') as typeof import('./covidTestFill');
  return covidTestFill(firstName);
};
// `fill` leaves `__DEV__` as its last call set it.
afterEach(() => Object.assign(globalThis, {__DEV__: true}));

test('only the trigger of a development build fills the COVID application', () => {
  expect(fill('เติมข้อมูล', 'เติมข้อมูล')).toMatchObject({personal: 'ทายาทโดยชอบธรรม', amount: 743.74});
  expect(fill('เติมข้อมูล', 'สมชาย')).toBeNull();
  expect(fill('', '')).toBeNull();
  expect(fill('เติมข้อมูล', 'เติมข้อมูล', false)).toBeNull();
});
