import {winIndex} from '@/core/lib/sales/winIndex';
import {GET, POST} from '@/core/net/request';
import {checkTeleSale} from './customerCode';
import {checkCurrentIns, checkDiffVersion, isLaterVersion} from './homeChecks';
import {getLineGroup} from './salesContact';

jest.mock('@/core/net/request');

const now = new Date(2024, 4, 10, 9);
const createResponse = <T>(result: T) => ({success: true, message: '', result});
const reminderCalls = () => jest.mocked(POST).mock.calls.slice(1);

beforeEach(() => jest.mocked(POST).mockReset().mockResolvedValue(createResponse({})));

test.each([
  ['2.10.0', '2.9.3', true],
  ['2.9.3', '2.9.3', false],
  ['2.9', '2.9.3', false],
  ['3', '2.9.3', true],
  ['2.9.3.1', '2.9.3', true],
])('isLaterVersion(%j, %j) returns %s', (version, than, later) => expect(isLaterVersion(version, than)).toBe(later));

test("announces an app update only if its version number can be saved in the user's profile", async () => {
  jest.mocked(GET).mockResolvedValue(createResponse({version: '2.10.0', arr_detail: ['ก']}));
  expect(await checkDiffVersion()).toEqual({isNewVersion: true, arr_detail: ['ก']});
  expect(POST).toHaveBeenCalledWith('/auth/edit_profile', {app_version: '2.10.0'});
  jest.mocked(POST).mockRejectedValue({success: false});
  expect(await checkDiffVersion()).toEqual({isNewVersion: false});
});

test.each([
  [null, {modal: true, min_7: 1, max_7: 1, over_5: 1}, [['/system/insert_update_trackIns', {flow: 'new'}]]],
  [{date_click: ''}, {modal: true, min_7: 1, max_7: 1, over_5: 1}, [['/system/insert_update_trackIns', {flow: 'new'}]]],
  [
    {date_click: '2024-05-09'},
    {modal: true, min_7: 1, max_7: 1, over_5: 1},
    [['/system/insert_update_trackIns', {flow: 'update'}]],
  ],
  [{date_click: '2024-05-10'}, {modal: false, min_7: 1, max_7: 1, over_5: 1}, []],
])('reminds the user of overdue contracts once a day (last reminder: %j)', async (shown, reminder, calls) => {
  const dates = ['2024-05-09', '2024-05-02', '2024-05-15', '2024-05-16', ''];
  jest.mocked(POST).mockResolvedValueOnce(createResponse(dates.map((next_date) => ({next_date}))));
  jest.mocked(GET).mockResolvedValue(createResponse(shown));
  expect(await checkCurrentIns(now)).toEqual(reminder);
  expect(reminderCalls()).toEqual(calls);
});

test('returns no reminder if no contract is overdue or a request fails', async () => {
  jest.mocked(GET).mockResolvedValue(createResponse({date_click: ''}));
  jest.mocked(POST).mockResolvedValueOnce(createResponse([{next_date: '2024-05-10'}]));
  expect(await checkCurrentIns(now)).toBeUndefined();
  jest.mocked(POST).mockResolvedValueOnce({...createResponse([]), success: false});
  expect(await checkCurrentIns(now)).toBe(false);
  jest.mocked(POST).mockResolvedValue(createResponse([{next_date: '2024-05-09'}]));
  jest.mocked(GET).mockResolvedValueOnce({...createResponse(null), success: false});
  expect(await checkCurrentIns(now)).toBe(false);
  jest.mocked(GET).mockRejectedValue({success: false});
  expect(await checkCurrentIns(now)).toBe(false);
});

test('returns the LINE contact of a salesperson, or the contact page for an unknown code', async () => {
  const contact = {mem: 'S1', line_ac: 'https://line/s1', tel: '02'};
  jest.mocked(GET).mockResolvedValue(createResponse([{mem: 'S0'}, contact]));
  expect(await getLineGroup('S1')).toBe('https://line/s1');
  expect(await getLineGroup('S1', true)).toBe(contact);
  expect(await getLineGroup('S2', true)).toMatch(/\/contact-us$/);
});

test('recognises tele-sales staff by their user code', () => {
  expect(['KVX00123', 'kvx00123', '', null, undefined].map((code) => checkTeleSale(code))).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
});

test.each([
  [[0, 3, 5], 2, 1],
  [[0, 3, 5], 4, 2],
  [[0, 3, 5], 0, 0],
  [[0, 3, 5], 14, 1],
  [[3, 5], 0, -1],
  [['0', 3], 0, -1],
])(
  'in a reward game with the priorities %j and %i earlier plays, the next play wins the entry at index %i',
  (priorities, used, index) => {
    const log = jest.spyOn(console, 'log').mockImplementation(() => {});
    const rewards = priorities.map((r_priority) => ({r_priority}));
    expect(winIndex(rewards, used)).toBe(index);
    log.mockRestore();
  },
);
