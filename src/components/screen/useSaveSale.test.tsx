/*
 * Tests `useSaveSale` through a minimal screen whose only button saves a sale. Each test goes
 * through `save`, which presses that button twice, so the check for a single request covers
 * success, lost responses and rejections alike. The tests then compare the messages, the dialog
 * and the navigation that follow.
 */
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {SAVE_PLAN_AUTO} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {type ScreenProps, screenWrapper} from './screenWrapper';
import {useSaveSale} from './useSaveSale';

const taken = jest.fn();
const Sale = screenWrapper()((props: ScreenProps) => {
  const saveSale = useSaveSale(props);
  return <ButtonMain title="บันทึก" onPress={() => saveSale(() => POST(SAVE_PLAN_AUTO, {}), taken)} />;
});

/** Opens the screen, presses the button twice, and checks that only one request is sent. */
async function save(answer: unknown) {
  const app = await openScreen(Sale, {answers: {[SAVE_PLAN_AUTO]: answer}});
  // Not awaited, so the second press comes while the first request is still under way.
  fireEvent.press(screen.getByRole('button', {name: 'บันทึก'}));
  await app.press('บันทึก');
  expect(app.requests.map(({path}) => path)).toEqual([SAVE_PLAN_AUTO]);
  return app;
}

test('saves a sale only once if the button is pressed twice', async () => {
  expect((await save({quo_num: 'KV1'})).messages).toEqual([]);
  // The handler runs once, with the `result` of the response and not the whole envelope.
  expect(taken.mock.calls).toEqual([[{quo_num: 'KV1'}]]);
});

test.each([
  [false, 'NETWORK_ERROR', 'รอแจ้งงาน'],
  [true, 'TIMEOUT_ERROR', 'รอแจ้งงานประกัน'],
])(
  'if the response is lost, tells the user in which list to look for the sale (tele-sales staff: %s)',
  async (isKVX, answer, list) => {
    // Set before the screen opens, because the hook reads the menu label from the session while
    // rendering.
    sessionStore.set({isKVX});
    const {messages, moves, press} = await save(answer);
    expect(screen.getByText('ยังไม่ทราบผลการทำรายการ')).toBeTruthy();
    expect(screen.getByText(`ระบบอาจบันทึกรายการนี้แล้ว\nกรุณาตรวจสอบที่เมนู "${list}" ก่อนทำรายการซ้ำ`)).toBeTruthy();
    // The button has the same label for both kinds of staff; only the list named in the text
    // depends on `isKVX`.
    await press('รอแจ้งงาน');
    expect([messages, moves]).toEqual([[], [['over', 'Wait', {}]]]);
  },
);

// A rejection is a known outcome, so the dialog about an unknown result must stay away. The
// server's own message is shown if there is one, otherwise a general one.
test.each([
  [{success: false, message: 'ไม่พบแผนประกัน'}, 'ไม่พบแผนประกัน'],
  ['CLIENT_ERROR', 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'],
])('shows only the error message if the server rejects the sale (%j)', async (answer, words) => {
  const {messages} = await save(answer);
  expect([messages, screen.queryByText('ยังไม่ทราบผลการทำรายการ')]).toEqual([[words], null]);
});
