/*
 * Tests how saving a sale ends when its answer is lost, judging by the waiting list. `setUp`
 * serves a mutable table of answers and returns it, so a test can swap the list or the save
 * endpoint between two presses. Each check pairs the outcome of a press with the total of save
 * requests so far, which shows whether that press sent anything.
 */
import {serve} from '@test/serve';
import {act, renderHook} from '@testing-library/react-native';
import {SAVE_PLAN_AUTO} from '@/core/net/endpoints';
import {messageOf} from '@/core/net/request';
import type {OpenRecord} from '@/core/types/records';
import {useSaveSale} from './useSaveSale';

const WAITING = '/system/get_wait_all';
const older = {quo_num: 'KV1', name: 'มานี มีนา', plans: [{company: 'ก'}]};
/**
 * Differs from `older` only in its number, so customer and insurer match the sale that `save`
 * sends.
 */
const own = {...older, quo_num: 'KV2'};

/** `arrives` is what the waiting list gets by a request whose answer is lost. */
function setUp(...arrives: OpenRecord[]) {
  jest.useFakeTimers();
  const list: OpenRecord[] = [older];
  // Adds the entries to the list and then fails, as when the server has handled a request but its
  // answer never arrives.
  const lose = () => {
    list.unshift(...arrives);
    return 'NETWORK_ERROR';
  };
  // The list is copied for each request, so an answer given earlier doesn't change when `lose`
  // adds entries.
  const answers: OpenRecord = {[WAITING]: () => [...list], [SAVE_PLAN_AUTO]: lose};
  const requests = serve(answers);
  const {result} = renderHook(useSaveSale);
  const save = async () => {
    // The failure is caught before the timers advance, so that a rejection becomes a value instead
    // of going unhandled.
    const saving = result.current(SAVE_PLAN_AUTO, {name: 'มานี ', plans: ['1,ก,100']}).catch((failure) => failure);
    await act(() => jest.advanceTimersByTimeAsync(20_000));
    const answer = await saving;
    return answer.success ? answer.result.quo_num : messageOf(answer);
  };
  const sent = () => requests.filter(({path}) => path === SAVE_PLAN_AUTO).length;
  return {answers, save, sent};
}

const LOOK = expect.stringContaining('อาจถูกบันทึกแล้ว');
const AGAIN = expect.stringContaining('ไม่มีการเชื่อมต่ออินเทอร์เน็ต');

test.each([
  ['the new entry is taken for it', [own], 'KV2'],
  ['nothing new is there', [], AGAIN],
  ['it is of another customer', [{...own, name: 'ชูใจ'}], LOOK],
  ['it is of another insurer', [{...own, plans: [{company: 'ข'}]}], LOOK],
  ['there are two', [own, {...own, quo_num: 'KV3'}], LOOK],
])('after a lost answer the waiting list tells what became of a sale: %s', async (_, arrives, outcome) => {
  const {save, sent} = setUp(...arrives);
  expect([await save(), sent()]).toEqual([outcome, 1]);
});

test('as long as the list fails to load a sale may be saved; the next press asks before it sends', async () => {
  const {answers, save, sent} = setUp(own);
  const {[WAITING]: list, [SAVE_PLAN_AUTO]: lose} = answers;
  answers[SAVE_PLAN_AUTO] = () => {
    answers[WAITING] = 'NETWORK_ERROR';
    return lose();
  };
  expect(await save()).toEqual(LOOK);
  answers[WAITING] = list;
  // The second press finds KV2 in the list and returns it, so the count stays at 1.
  expect([await save(), sent()]).toEqual(['KV2', 1]);

  // What is saved once more is another sale.
  answers[SAVE_PLAN_AUTO] = {quo_num: 'KV4'};
  expect([await save(), sent()]).toEqual(['KV4', 2]);
});

test('without a connection nothing is sent; a list that the server fails to tell keeps nobody from a sale', async () => {
  const {answers, save, sent} = setUp();
  answers[WAITING] = 'NETWORK_ERROR';
  // The list is asked for first; its network error ends the attempt before the sale is sent, hence
  // 0 requests.
  expect([await save(), sent()]).toEqual([AGAIN, 0]);
  answers[SAVE_PLAN_AUTO] = {quo_num: 'KV4'};
  // This promise never settles, so the sale goes out only if the wait for the list ends within the
  // 20 seconds that `save` advances.
  answers[WAITING] = () => new Promise(() => {});
  expect([await save(), sent()]).toEqual(['KV4', 1]);
});
