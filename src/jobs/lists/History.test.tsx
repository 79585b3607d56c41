/*
 * Opens the customer history with one job as the server's answer, then compares the recorded
 * requests and navigation with what the user did. Each change of search text or insurance type has
 * to reach the server, so the request bodies are the main evidence.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import History from './History';

const LIST = '/system/get_history_all';
const SEARCH = 'ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ';
const job = {quo_num: 'KV1', name: 'สมหญิง', type_insure: 'ประกันรถ'};

const open = (params: object = {}) => openScreen(History, {params, answers: {[LIST]: [job]}});

test.each([
  [undefined, 'ประกันรถ'],
  ['LIFE', 'ประกันชีวิต'],
])('opening the customer list with flow=%s selects the insurance type "%s"', async (flow, filter) => {
  const app = await open({flow});
  expect(screen.getByRole('radio', {name: filter})).toBeChecked();
  // Comparing the whole array also proves that opening the screen sends just one request.
  expect(app.requests).toEqual([{path: LIST, body: {filter, keyword: '', offset: 0}}]);
});

test('keeps the search text until the user presses the clear button', async () => {
  const app = await open();
  await app.search(SEARCH, 'kv26 Somying');
  // An empty search repeats the request with the last keyword instead of removing it.
  await app.search(SEARCH, '');
  expect(screen.getByLabelText(SEARCH).props.value).toBe('kv26 Somying');
  await app.press('ความเสี่ยง');
  await app.press('ล้างคำค้นหา');
  // `slice(1)` skips the request sent on opening. A new insurance type keeps the keyword, and the
  // clear button alone empties it.
  expect(app.requests.slice(1).map(({body}) => [body.filter, body.keyword])).toEqual([
    ['ประกันรถ', 'kv26 Somying'],
    ['ประกันรถ', 'kv26 Somying'],
    ['ประกันความเสี่ยงภัย(IAR)', 'kv26 Somying'],
    ['ประกันความเสี่ยงภัย(IAR)', ''],
  ]);
});

test('removes the dash of a licence plate from the search request', async () => {
  const app = await open();
  await app.search(SEARCH, '1กข-1234');
  await app.search(SEARCH, '');
  // The dash is dropped from the request, while the field keeps the text as typed.
  expect(app.requests.at(-1)?.body.keyword).toBe('1กข1234');
  expect(screen.getByLabelText(SEARCH).props.value).toBe('1กข-1234');
});

test('opens the job of a customer', async () => {
  const app = await open();
  await app.press('ดูข้อมูล');
  expect(app.moves).toEqual([['route', 'CustomerInfo', {item: job}]]);
});
