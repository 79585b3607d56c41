/*
 * Drives the manual quotation screen for home insurance against stubbed server answers. A small
 * form definition and matching option lists replace the server's, and `open` renders the screen
 * with them. The tests follow one quotation from a failed attempt to the finished document, check
 * the warning about a refused district, and recover from failed loads.
 */
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormDefinition} from '@/core/types/form';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import NonMotorKeyScene from './NonMotorKeyScene';

const LISTS = '/default/key_scene_home';
const FORM = '/form/get_form_non';
const QUOTE = '/quotation/generate_pdf_home_key';
const COMPANY = 'ภูผาประกันภัย';
const form: FormDefinition = [
  {
    section: [
      {
        section_form: [
          {
            form_input: [
              {type: 'DROPDOWN', ref: 'company', label: 'บริษัท', data: 'data_companies', isRequire: true},
              {type: 'DROPDOWN', ref: 'district', label: 'ตำบล', data: 'data_district', labelKey: 'district'},
              {type: 'INPUT', ref: 'amount_inc', label: 'ราคาเต็ม', isRequire: true},
              {type: 'INPUT', ref: 'amount', label: 'ราคาสุทธิ'},
              {type: 'INPUT', ref: 'id_card', label: 'เลขบัตร', isRequire: true, maxLength: 13},
            ],
          },
        ],
      },
    ],
  },
];
const lists = {
  data_company: [{label: COMPANY, value: COMPANY}],
  data_district: [{district: 'ปัว', amphoe: 'ปัว', zipcode: '55120'}],
  data_reject_home: [{district: 'ปัว', company: COMPANY}],
};

let visits = 0;
// Signs in as a different user before each test. The lists for home insurance come from a shared
// copy that is kept for a day, while the test of a failing list needs its own answer to be used.
beforeEach(() => sessionStore.set({access_token: `user ${++visits}`}));

const App = () => (
  <KuvProvider>
    <NonMotorKeyScene />
  </KuvProvider>
);
/**
 * The given answers are spread last, so a test can replace the lists or the form with a failure.
 */
const open = async (answers = {}) => {
  const app = await openScreen(App, {
    params: {flow: 'HOME', header: 'ประกันบ้าน', type_ins: 'ประกันบ้าน'},
    answers: {[LISTS]: lists, [FORM]: {form}, ...answers},
  });
  // A function, because the requests have to be filtered when the test asks for them, not when the
  // screen opens.
  const quotes = () => app.requests.filter(({path}) => path === QUOTE);
  return {...app, quotes};
};
const isClosed = () => screen.getByRole('button', {name: 'ยืนยัน'}).props.accessibilityState?.disabled === true;

test('issues only one quotation after a double tap', async () => {
  const app = await open({[QUOTE]: {success: false, message: 'สร้างใบเสนอราคาไม่ได้'}});
  expect(app.requests.map(({body}) => body)).toContainEqual({flow: 'HOME', company: '', plan: '', isFlowKey: true});
  await app.pick('บริษัท', COMPANY);
  await app.type('ราคาเต็ม', '502');
  await app.type('เลขบัตร', '110170123456');
  // Twelve of the thirteen digits keep the button disabled, although every required field now has
  // some text.
  expect(isClosed()).toBe(true);
  await app.type('เลขบัตร', '1101701234561');
  expect(isClosed()).toBe(false);

  await app.press('ยืนยัน');
  expect([app.messages, app.moves]).toEqual([['สร้างใบเสนอราคาไม่ได้'], []]);
  app.answers[QUOTE] = {url: 'UERG', url_img: 'https://a.png', filename: 'a.pdf'};
  // Both presses come before anything settles, so the second one meets a request that is still
  // running.
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  await app.settle();
  const answers = {company: COMPANY, district: '', amount_inc: '502', amount: '467.28', id_card: '1101701234561'};
  // Two requests in total: the refused first attempt and one for the double tap. Nobody typed
  // `amount`; the form rules derived 467.28 from the premium of 502.
  expect(app.quotes().map(({body}) => body)).toEqual([answers, answers]);
  const quotation = {quo_url: 'UERG', quo_img: 'https://a.png', filename: 'a.pdf', flow: 'HOME', jobType: 'KEY'};
  expect(app.moves).toEqual([['push', 'Quotation', {header: 'งานคีย์มือ', item: {...answers, ...quotation}}]]);
});

test('shows a message if the selected insurer refuses the selected district', async () => {
  const app = await open();
  await app.pick('บริษัท', COMPANY);
  await app.pick('ตำบล', 'ปัว');
  expect(app.messages).toEqual([`${COMPANY}ไม่รับทำประกันในเขตของคุณ`]);
});

// The two failures differ. The lists are refused with a message from the server, which is shown as
// it is. The form request succeeds but has no fields, which counts as a failure and gives the
// general message.
test.each([
  ['the lists', LISTS, {success: false, message: 'ไม่มีสิทธิ์คีย์งาน'}, 'ไม่มีสิทธิ์คีย์งาน'],
  ['the form', FORM, {form: []}, /กรุณาลองใหม่อีกครั้ง/],
])('lets the user reload %s after a failure', async (_, path, answer, told) => {
  const app = await open({[path]: answer});
  expect(screen.getByText(told)).toBeTruthy();
  expect(screen.queryByText('ยืนยัน')).toBeNull();
  // Changes the stubbed answers in place, so that the retry on the same screen receives working
  // ones.
  Object.assign(app.answers, {[LISTS]: lists, [FORM]: {form}});
  await app.press('ลองอีกครั้ง');
  expect(isClosed()).toBe(true);
});
