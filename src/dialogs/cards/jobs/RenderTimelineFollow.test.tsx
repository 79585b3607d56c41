/*
 * Tests the timeline of a job by pressing its stages and checking where each press leads: a web
 * link, a warning or the document screen. `press` does the shared work: it fixes the clock, resets
 * the mocks, installs a fake navigator and renders stages built by the real `setFormatTimeline`.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Linking} from 'react-native';
import {setFormatTimeline} from '@/core/lib/jobs/timeline';
import {type Navigator, navigationStore} from '@/core/navigation/navigationStore';
import {RenderTimelineFollow} from './RenderTimelineFollow';

/**
 * The space in `quo_num` is there to check URL encoding, and the empty receipts to check that
 * blank files are still passed on.
 */
const job = {
  prb: 'yes',
  quo_num: 'KV 1',
  reply_name: 'RP1',
  ems_gift: 'EG1',
  bill_receipt: '',
  bill_covernote: '',
  bill_doc_installment_small: '',
  bill_prb: 'prb.pdf',
  bill_copyinsurance: 'policy.pdf',
};
/**
 * A history in which all five stages were reached at the same time, so each of them can be
 * pressed.
 */
const reached = (sent: string) =>
  ['รับงานเข้าระบบ', 'แจ้งเปิดกรมธรรม์', 'ส่งสำเนาพรบ', 'ส่งสำเนากรมธรรม์', 'ส่ง EMS พัสดุ'].map((title) => ({
    title,
    description: sent,
  }));

/**
 * Replaced by a mock that resolves at once, so no browser is opened.
 */
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
const navigate = jest.fn();
const openFlashMessage = jest.fn();

/** Renders the timeline at the given time on 5 March 2026, and presses one of its stages. */
function press(title: RegExp, time: string, sent = '2026-03-05 10:00:00') {
  // Without an offset, the string is read as local time of the machine that runs the test.
  jest.useFakeTimers({now: new Date(`2026-03-05T${time}`)});
  // The mocks are shared by the whole module, so calls from an earlier case would otherwise be
  // counted here.
  for (const mock of [openURL, navigate, openFlashMessage]) mock.mockClear();
  navigationStore.setNavigation({navigate} as unknown as Navigator);
  const item = setFormatTimeline(job, reached(sent));
  render(<RenderTimelineFollow item={item} state={{quo_num: 'KV 1'}} openFlashMessage={openFlashMessage} />);
  fireEvent.press(screen.getByRole('button', {name: title}));
}

// The first two cases pin the boundary: for a number sent at 10:00, 17:59:59 still warns and
// 18:00:00 opens the page. The third was sent at 16:00 and names the next day.
test.each([
  ['17:59:59', '2026-03-05 10:00:00', 'กรุณาตรวจสอบหลัง 18:00 น.'],
  ['18:00:00', '2026-03-05 10:00:00', undefined],
  ['21:00:00', '2026-03-05 16:00:00', 'กรุณาตรวจสอบหลัง 18:00 น. วันถัดไป'],
  ['08:00:00', '2026-03-04 16:00:00', undefined],
])(
  'at %s, a tracking number sent at %s opens the tracking page, or shows the warning %j if it is too new',
  (time, sent, header) => {
    press(/พัสดุ/, time, sent);
    expect(openFlashMessage.mock.calls).toEqual(header ? [[{type: 'warn', header}]] : []);
    expect(openURL.mock.calls).toEqual(header ? [] : [[expect.stringMatching(/\?trackNumber=EG1$/)]]);
  },
);

test('the first stage opens the cover note of the job', () => {
  press(/รับงานเข้าระบบ/, '09:00');
  // Exactly one stage carries this hint. The other pressable ones show the general hint.
  expect(screen.getAllByText('โหลด cover note')).toHaveLength(1);
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/\/covernote2\.php\?orn=KV%201$/));
});

// The first case passes three empty strings: the list has entries, so the screen opens although
// the files are blank.
test.each([
  [/แจ้งเปิดกรมธรรม์/, 'insurance', ['', '', '']],
  [/ส่งสำเนาพรบ/, 'copy_prb', ['prb.pdf']],
  [/ส่งสำเนากรมธรรม์/, 'copy_insurance', ['policy.pdf']],
])('pressing the stage %s opens its documents', (title, kind, data) => {
  press(title, '09:00');
  expect(navigate.mock.calls).toEqual([['PreviewFollow', {data, state: {quo_num: 'KV 1'}, press: {press: kind}}]]);
});

// Without a history no stage is reached: the titles are still drawn, but none is wrapped in a
// button.
test("the user can't press a stage that has not been reached", () => {
  render(<RenderTimelineFollow item={setFormatTimeline(job)} state={{quo_num: 'KV 1'}} />);
  expect(screen.getByText('ทำรายการเสร็จสิ้น')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});
