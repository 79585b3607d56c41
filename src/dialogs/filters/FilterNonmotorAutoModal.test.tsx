/*
 * Tests the filter for insurance other than car insurance from the user's side. `openFilter` opens
 * a small screen with prepared server answers and presses the filter button. The tests then change
 * fields by their labels and check two results: the body of the last price request, and the route
 * parameters that the filter writes back, which `Comparison` copies to `found`. Some tests replace
 * entries of `app.answers` midway to change what the server returns next.
 */
import {useNavigation, useRoute} from '@react-navigation/native';
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {FilterNonmotorAuto} from '@/components/headers/FilterComponent';
import {AppTheme} from '@/core/theme/appTheme';
import type {OpenRecord} from '@/core/types/records';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {FilterNonmotorAutoModal} from './FilterNonmotorAutoModal';

/**
 * Values differ from labels by a "!", so that a test can tell which of the two the filter sends.
 */
const options = (...labels: string[]) => labels.map((label) => ({label, value: `${label}!`}));
const SEARCH = 'ตกลง';
const CLEAR = 'ล้าง';
const LESS = 'ลด วงเงินคุ้มครองสูงสุด';

/**
 * Overwritten on each render of `Comparison`, so it holds the parameters of the latest render.
 */
let found: OpenRecord;
/** A screen with the filter in its header. It stores the results of the filter in its route parameters. */
function Comparison() {
  found = useRoute().params as OpenRecord;
  return (
    <KuvProvider theme={AppTheme}>
      <FilterNonmotorAuto item={found} navigation={useNavigation()} Drawer={FilterNonmotorAutoModal} />
    </KuvProvider>
  );
}

/**
 * Returns with the filter already open. `asked` is a function because the list of requests grows
 * during a test.
 */
async function openFilter(params: OpenRecord, answers: OpenRecord) {
  const app = await openScreen(Comparison, {params, answers});
  await app.press('ตัวกรอง');
  /** Returns the body of the last price request. */
  const asked = () => app.requests.filter(({path}) => path.includes('get_price')).at(-1)?.body;
  return {...app, asked};
}

const homeLists = {
  data_type: options('บ้าน', 'คอนโด'),
  data_type_sme: options('สำนักงาน'),
  data_area: options('100-150 ตรม.'),
  data_area_condo: options('20-30 ตรม.', '31-50 ตรม.'),
  // Ignored, as the search already contains a value for `waranty`.
  waranty: '3 ปี',
};
const home = {detail_type: 'อยู่อาศัย', type: 'บ้าน', area: '100-150 ตรม.', waranty: '1 ปี', material_type: 'ตึก'};

test('searches for home insurance with the labels of the selected options', async () => {
  // Serves both as the current search and as `default_items`, to which the clear button returns.
  const start = {...home, assured_insurance_capital1: 150_000};
  const app = await openFilter(
    {flow: 'HOME', header: 'บ้าน', ...start, default_items: start},
    {'/default/home': homeLists, '/nonmotor/get_price_home': [{company_name: 'A'}]},
  );
  await app.pick(/^ประเภทของอสังหาริมทรัพย์/, 'คอนโด');
  expect(screen.getByText('คอนโด!')).toBeTruthy();
  // This size exists just in `data_area_condo`, so picking it proves that the list of areas
  // follows the type of property.
  await app.pick(/^ขนาดของพื้นที่/, '31-50 ตรม.');
  await app.press(LESS);
  await app.press(SEARCH);
  // One press lowers the sum by 100,000, from 150,000 to 50,000, and turns it into text. The type
  // and area are sent as labels, without the "!".
  const search = {...home, type: 'คอนโด', area: '31-50 ตรม.', assured_insurance_capital1: '50000'};
  expect(app.asked()).toEqual({...search, flow: 'HOME', iconType: 'ประกันบ้าน'});
  expect(found).toMatchObject({
    search: true,
    count: 0,
    pricelists_params: [{company_name: 'A'}],
    items: search,
  });
  // A successful search closes the filter.
  expect(screen.queryByText(SEARCH)).toBeNull();

  await app.press('ตัวกรอง');
  expect(screen.getByText('31-50 ตรม.')).toBeTruthy();
  // Lowering 50,000 by another step stops at 0 instead of going negative, and a sum of 0 disables
  // the search.
  await app.press(LESS);
  expect(screen.getByDisplayValue('0')).toBeTruthy();
  expect(screen.getByRole('button', {name: SEARCH})).toBeDisabled();
  await app.press(CLEAR);
  await app.press(SEARCH);
  // After clearing, the sum is the number 150,000 again, not text, as it comes unchanged from
  // `default_items`.
  expect(app.asked()).toEqual({...start, flow: 'HOME', iconType: 'ประกันบ้าน'});
});

test('changing the number of insured persons clears the selected type of person', async () => {
  const person = {personal: '1', type_personal: 'ผู้ใหญ่', carreer: 'ครู', med: 'yes', hap: 'no', funeral_fee: 'no'};
  const app = await openFilter(
    {flow: 'PA', ...person, tunprakun: 1, birth_day: '01', birth_month: '05', birth_year: '2530'},
    {
      '/default/pa': {
        personal_no: [{label: '2 คน', value: 2}],
        personal_type: [
          {label: 'เด็ก', value: 'เด็ก', personal: 1},
          {label: 'ครอบครัว', value: 'ครอบครัว', personal: '2'},
        ],
      },
      '/nonmotor/get_price_pa': [],
    },
  );
  // The old type of person may not suit the new number, so it is cleared and the search stays
  // disabled until a new one is picked.
  await app.pick(/^จำนวนผู้เอาประกัน/, '2 คน');
  expect(screen.getByRole('button', {name: SEARCH})).toBeDisabled();
  await app.press(/^ประเภทผู้เอาประกัน/);
  // This type belongs to one person, so it isn't offered for two. The family type has `personal:
  // '2'` as text and must still match the number 2.
  expect(screen.queryByText('เด็ก')).toBeNull();
  await app.press('ครอบครัว');
  // Picking the same number again must keep the type, or the search below would be disabled.
  await app.pick(/^จำนวนผู้เอาประกัน/, '2 คน');
  await app.press(SEARCH);
  // The three birth fields become one date in the Common Era: 2530 - 543 = 1987.
  expect(app.asked()).toMatchObject({personal: '2 คน', type_personal: 'ครอบครัว', birthdate: '1987-05-01'});
  expect(found.pricelists_params).toEqual([]);
});

test('keeps the entered values after a failed search', async () => {
  const app = await openFilter(
    {flow: 'TRANS', tunprakun: 500_000},
    {'/default/trans': {success: false, message: 'ปิดปรับปรุง'}},
  );
  expect(screen.getByText('ปิดปรับปรุง')).toBeTruthy();
  // Lowers the sum from 500,000 to 400,000 while the error is on display. The change has to
  // survive the retry.
  await app.press(LESS);
  app.answers['/default/trans'] = {};
  await app.press('ลองอีกครั้ง');
  expect(screen.queryByText('ปิดปรับปรุง')).toBeNull();

  // A failed search reports the server's message and leaves the filter open, so that the user can
  // search again. An empty list counts as success and closes it.
  app.answers['/nonmotor/get_price_trans'] = {success: false, message: 'ไม่พบทุนประกัน'};
  await app.press(SEARCH);
  expect(app.messages).toEqual(['ไม่พบทุนประกัน']);
  app.answers['/nonmotor/get_price_trans'] = [];
  await app.press(SEARCH);
  expect(app.asked()).toEqual({flow: 'TRANS', iconType: 'ประกันขนส่ง', tunprakun: '400000'});
  expect(screen.queryByText(SEARCH)).toBeNull();
});

// Neither answer has a message meant for the user: one is a technical error, the other says
// "success" but has no result. Both must lead to the general text.
test.each([
  ['a gateway error', () => Promise.reject({message: 'Endpoint request timed out'})],
  ['a success without a result', {success: true, message: 'success', result: null}],
])('shows a general error message if the request for the option lists returns %s', async (_, answer) => {
  await openFilter({flow: 'TRAVEL'}, {'/default/travel': answer});
  expect(screen.getByText('ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง')).toBeTruthy();
});

test('calls the handler of the travel form when the user presses a radio button', async () => {
  const form_input = [
    {ref: 'traveler_type', type: 'RADIO', data: [{label: 'ครอบครัว', value: 'ครอบครัว'}]},
    {ref: 'destination', type: 'DROPDOWN', label: 'ปลายทาง', data: 'data_location', isRequire: true},
  ];
  // The handler arrives as source text. Its branch for `destination` would empty the field, so the
  // destination in the final request shows that picking from the dropdown doesn't apply it.
  const params = {
    flow: 'TRAVEL',
    form: [{section: [{section_form: [{form_input}]}]}],
    function_str: `function ({ref, obj, state}) {
      if (ref === 'destination') return {destination: ''};
      return {traveler_type: 'เดี่ยว', end_date: state.start_date};
    }`,
    start_date: '2026-12-01',
    end_date: '2026-12-09',
  };
  const answers = {'/default/travel': {data_location: options('ญี่ปุ่น')}, '/nonmotor/get_price_travel': []};
  const app = await openFilter(params, answers);
  // `destination` is required and still empty.
  expect(screen.getByRole('button', {name: SEARCH})).toBeDisabled();
  await app.pick('ปลายทาง', 'ญี่ปุ่น');
  fireEvent.press(screen.getByText('ครอบครัว'));
  await app.settle();
  await app.press(SEARCH);
  // The handler's answer wins over the pressed button: the type becomes 'เดี่ยว' and the return
  // date moves to the start date. A trip that starts and ends on the same day lasts 1 day.
  const days = {start_date: '2026-12-01', end_date: '2026-12-01', duration: 1};
  // Unlike the search for home insurance, this form sends the option's value, with the "!".
  expect(app.asked()).toEqual({flow: 'TRAVEL', traveler_type: 'เดี่ยว', destination: 'ญี่ปุ่น!', ...days});
});

test('clearing a search for yearly travel cover also clears its return date', async () => {
  const day = (ref: string) => ({ref, type: 'DATE_V2', label: ref, isRequire: true});
  const single = {travel_type: 'ต่างประเทศ', detail_type: 'รายเที่ยว'};
  const yearly = {...single, detail_type: 'รายปี', start_date: '2026-12-01', end_date: '2027-12-01'};
  const form = [{section: [{section_form: [{form_input: [day('start_date'), day('end_date')]}]}]}];
  // The dates are in `items` alone, so the enabled button below shows that the filter reads the
  // last search from there. Both dates are required and `default_items` has neither, so clearing
  // must disable the button.
  const params = {flow: 'TRAVEL', form, ...single, items: yearly, default_items: single};
  const app = await openFilter(params, {'/default/travel': {}});
  expect(screen.getByRole('button', {name: SEARCH})).toBeEnabled();
  await app.press(CLEAR);
  expect(screen.getByRole('button', {name: SEARCH})).toBeDisabled();
});
