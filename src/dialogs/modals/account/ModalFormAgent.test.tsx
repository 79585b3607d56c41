/*
 * Checks the rules that decide when the agent form is complete, and then the dialog's save
 * sequence. The first two tests call the functions of `formAgent` directly with plain objects. The
 * last one renders the dialog, draws a signature and presses the save button three times: the
 * upload fails, then the PDF request fails, then both steps are done. `openLoading`,
 * `closeLoading` and `openFlashMessage` write to one shared list, so their order can be compared
 * as well.
 */
import {scrawl} from '@test/signaturePad';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {POST, UPLOAD} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {
  type AgentAnswers,
  type AgentForm,
  isAgentFormComplete,
  needsDistrict,
  placeBody,
  provinceAnswers,
} from './formAgent';
import {ModalFormAgent, type ModalFormAgentHandle} from './ModalFormAgent';

jest.mock('@/core/net/request', () => ({POST: jest.fn(), UPLOAD: jest.fn()}));
// The factory loads the fake with `require`, as Jest moves `jest.mock` calls above the imports,
// where an imported name isn't available yet.
jest.mock('react-native-svg', () => require('@test/signaturePad').svg);
// Puts the image data into the returned path, so that the assertion on the uploaded parts also
// shows which data was written.
jest.mock('@/platform/pngFile', () => ({
  writePng: async (name: string, base64: string) => `file:///${name}?${base64}`,
}));

const BANGKOK = 'กรุงเทพมหานคร';
const lists = {province_data: [{province: BANGKOK}, {province: 'เชียงใหม่'}], amphoe_data: [{amphoe: 'บางกะปิ'}]};

// Each row gives what differs from `lists`, what differs from empty answers, and the expected
// results. In the last row, `need_khet` is set but `amphoe_data` is empty. No district can be
// selected then, so none is required and saving is enabled.
test.each<[Partial<AgentForm>, Partial<AgentAnswers>, {enabled: boolean; district: boolean}]>([
  [{}, {}, {enabled: false, district: false}],
  [{}, {province: 'เชียงใหม่'}, {enabled: true, district: false}],
  [{}, {province: BANGKOK}, {enabled: false, district: true}],
  [{}, {province: BANGKOK, district: 'บางกะปิ'}, {enabled: true, district: true}],
  [{need_form_agent: true}, {province: 'เชียงใหม่'}, {enabled: false, district: false}],
  [{need_form_agent: true}, {province: 'เชียงใหม่', isDrawn: true}, {enabled: true, district: false}],
  [{province_cur: 'เลย', need_form_agent: true}, {}, {enabled: false, district: false}],
  [{province_cur: 'เลย', need_form_agent: true}, {isDrawn: true}, {enabled: true, district: false}],
  [{province_cur: 'เลย', need_form_agent: true, signature: 'a.png'}, {}, {enabled: true, district: false}],
  [{province_cur: BANGKOK, need_khet: true}, {}, {enabled: false, district: true}],
  [{province_cur: BANGKOK, need_khet: true}, {district: 'บางกะปิ'}, {enabled: true, district: true}],
  [{province_cur: BANGKOK, need_khet: true, need_form_agent: true}, {isDrawn: true}, {enabled: false, district: true}],
  [
    {province_cur: BANGKOK, need_khet: true, need_form_agent: true, signature: 'a.png'},
    {},
    {enabled: false, district: true},
  ],
  [{province_cur: BANGKOK, need_khet: true, amphoe_data: []}, {}, {enabled: true, district: false}],
])(
  'lets the user save the agent form only if all required answers are given (form %j, answers %j)',
  (missing, given, {enabled, district}) => {
    // `missing` is spread last, so a row can replace the lists themselves, as the last one does
    // with `amphoe_data`.
    const form = {...lists, ...missing};
    const answers = {province: '', district: '', isDrawn: false, ...given};
    expect(isAgentFormComplete(form, answers)).toBe(enabled);
    expect(needsDistrict(form, answers)).toBe(district);
  },
);

test('sends the selected district, and clears it when the user selects a province other than Bangkok', () => {
  const answers = {province: BANGKOK, district: 'บางกะปิ', isDrawn: true};
  expect(placeBody(lists, answers)).toEqual({province_cur: BANGKOK, area_cur: 'บางกะปิ'});
  expect(provinceAnswers(answers, 'เลย')).toEqual({province: 'เลย', district: '', isDrawn: true});
});

test("a retry after a failed PDF request doesn't upload the signature again", async () => {
  // The spy still calls the real `append`, and records the parts of the request body.
  const parts = jest.spyOn(FormData.prototype, 'append');
  sessionStore.set({cuscode: 'KV10001'});
  const ref = createRef<ModalFormAgentHandle>();
  const steps: string[] = [];
  render(
    <ModalFormAgent
      ref={ref}
      openLoading={() => steps.push('loading')}
      closeLoading={() => steps.push('done')}
      openFlashMessage={({header}) => steps.push(header)}
    />,
  );
  // The province is known and `need_khet` isn't set, so the signature is the only answer that this
  // form requires.
  act(() => ref.current?.openModal({...lists, province_cur: 'เลย', need_form_agent: true}));
  const save = () => screen.getByRole('button', {name: 'บันทึกข้อมูล'});
  const sign = () => expect(scrawl()).toBe(true);

  expect(save()).toBeDisabled();
  sign();
  fireEvent.press(screen.getByRole('button', {name: 'ล้างลายมือชื่อ'}));
  expect(save()).toBeDisabled();

  // Clearing has set `isDrawn` back to false, so the box must be signed again before the button
  // works.
  sign();
  jest.mocked(UPLOAD).mockResolvedValueOnce({success: false, result: {}, message: ''});
  await act(async () => fireEvent.press(save()));
  // `splice(0)` returns the steps and empties the list, so the next assertion sees only the steps
  // of the next attempt.
  expect(steps.splice(0)).toEqual(['loading', 'กรุณาลองอีกครั้ง', 'done']);
  expect(POST).not.toHaveBeenCalled();

  // Forgets the parts of the failed upload. The assertion after the last save then covers two
  // saves, and would find the signature twice if the retry uploaded it again.
  parts.mockClear();
  jest.mocked(UPLOAD).mockResolvedValueOnce({success: true, result: {}, message: ''});
  jest.mocked(POST).mockRejectedValueOnce(new Error('offline'));
  await act(async () => fireEvent.press(save()));
  expect(steps.splice(0)).toEqual(['loading', 'กรุณาลองอีกครั้ง', 'done']);
  expect(screen.getByRole('button', {name: 'ปิด'})).toBeTruthy();
  // `mockClear` drops the recorded calls, so the rejected PDF request isn't counted below.
  jest.mocked(POST).mockClear().mockResolvedValueOnce({success: true, result: {}, message: ''});
  await act(async () => fireEvent.press(save()));
  expect(parts.mock.calls).toEqual([
    ['cuscode', 'KV10001'],
    ['signature', {uri: 'file:///signature_KV10001.png?iVBORw0K', name: 'signature_KV10001.png', type: 'image/png'}],
  ]);
  expect(jest.mocked(POST).mock.calls).toEqual([['/cover/generateFormAgentPDF', {cuscode: 'KV10001'}]]);
  expect(steps).toEqual(['loading', 'อัพเดทฟอร์มสำเร็จ', 'done']);
});
