import {mockApiResponses} from '@test/mockApiResponses';
import {move, openTree, place} from '@test/openTree';
import {postalTable} from '@test/postalTable';
import {storedJob} from '@test/storedJob';
import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {getParams, goBack, openOver, route} from '@/core/navigation/navigate';
import {openMessage} from '@/core/push/pushService';
import {sessionStore} from '@/core/session/sessionStore';
import {screens} from '@/screens';
import {container} from '../root/rootNavigator';
import {Header} from './Header';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));

type HeaderProps = Omit<ComponentProps<typeof Header>, 'screen'>;

const DEVICE = '/auth/check_device';
const FORM = '/code/getDataForm';
const CONTRACT = '/installment/getDetailByQuo';
const ENDORSE = '/system/get_impediment';
const JOB = '/payment/get_detail_edit';
const contractOf = (quo_num: string) => ({
  quo_num,
  chanel_main: 'ผ่อนโอน',
  numpay: 2,
  count: 0,
  installments: [{index: 1, amount: 1000, date: '2999-01-05', status: 'wait'}],
});

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
/** Opens a push message, as tapping it does. */
const tap = async (data: Record<string, string>) => {
  await act(() => openMessage({data}));
  await settle();
};
const tapContract = (quo_num: string) => tap({route_name: 'DetailInstallment', quo_num});
const go = async (step: () => void) => {
  move(step);
  await settle();
};
/** Opens and closes the payment of an instalment on the visible screen, and returns the contract's quotation number. */
const paid = async () => {
  fireEvent.press(screen.getAllByRole('button', {name: 'แนบสลิป งวดที่ 1'}).at(-1)!);
  const {quo_num} = getParams({route: container.getCurrentRoute()});
  await go(goBack);
  return quo_num;
};

async function open(answers = {}) {
  const names = ['Home', 'CodeTranfer', 'DetailInstallment', 'EditDetail', 'PreviewEndorse', 'VerifyIdentity'] as const;
  const loaded = await Promise.all(names.map(async (name) => [name, (await screens[name]()).default]));
  await openTree(Object.fromEntries(loaded));
  jest.useFakeTimers();
  return mockApiResponses({
    [FORM]: {companies: [], address: [], group_sale: [], brands: [], type: []},
    [CONTRACT]: (_: unknown, path: string) => contractOf(path.split('=')[1]),
    [ENDORSE]: (_: unknown, path: string) => ({item_endorse: [{reply_reject_back: `แก้ไข ${path.split('=')[1]}`}]}),
    ...answers,
  });
}

test('keeps the typed answers when a notification opens on top of a form', async () => {
  await open();
  await go(() => route('CodeTranfer'));
  fireEvent.changeText(screen.getByLabelText('เลขทะเบียนรถ'), 'กก1234');
  await tapContract('00059');
  expect([place().screens, await paid()]).toEqual([['Home', 'CodeTranfer', 'DetailInstallment'], '00059']);
  await go(goBack);
  expect(place().screens).toEqual(['Home', 'CodeTranfer']);
  expect(screen.getByLabelText('เลขทะเบียนรถ')).toHaveDisplayValue('กก1234');
});

test('shows a broadcast on top of a form', async () => {
  const requests = await open();
  await go(() => route('CodeTranfer'));
  requests.length = 0;
  await tap({route_name: 'Home', title: 'ประกาศ', body: 'พรุ่งนี้ปิดทำการ'});
  expect(screen.getByText('พรุ่งนี้ปิดทำการ')).toBeTruthy();
  expect(requests.filter(({path}) => path.startsWith(DEVICE))).toEqual([]);
  fireEvent.press(screen.getByRole('button', {name: 'ย้อนกลับ'}));
  expect(place().screens).toEqual(['Home', 'CodeTranfer']);
});

test('a second notification restarts the identity check', async () => {
  sessionStore.set({fullname: 'สมชาย ใจมั่น', tel: '0810000001', idcard: '1101700230705'});
  const requests = await open({'/appman/getTitles': [{title: 'นาย', title_code: '005'}], '/appman/create-case': {}});
  const press = async (name: string | RegExp) => {
    fireEvent.press(screen.getAllByRole('button', {name}).at(-1)!);
    await settle();
  };
  for (const _ of [1, 2]) {
    await tap({route_name: 'VerifyIdentity'});
    await press('คำนำหน้า');
    await press('นาย');
    await press('วัน เดือน ปีเกิด');
    await press('ตกลง');
    await press('ยืนยันตัวตน');
    expect(screen.getByText('ยืนยันข้อมูลเรียบร้อย')).toBeTruthy();
  }
  expect(requests.filter(({path}) => path === '/appman/create-case')).toHaveLength(2);
  await press('ปิดหน้าต่าง');
  expect(place()).toMatchObject({tab: 'ProfileTab', screens: ['Profile']});
  await go(() => route('HomeTab'));
  expect(place().screens).toEqual(['Home']);
});

test('shows a back button if the notification list opens on top of another screen', async () => {
  const header = (props: object) => <Header screen={{name: 'Noti', header: 'drawer'}} {...(props as HeaderProps)} />;
  await openTree({Noti: header});
  const ways = () => screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
  move(() => route('NotificationTab'));
  expect(ways()).toEqual(['เมนู']);
  move(
    () => route('Download'),
    () => openOver('Noti', {}),
  );
  expect([ways(), place().screens]).toEqual([
    ['เมนู', 'ย้อนกลับ'],
    ['Noti', 'Download', 'Noti'],
  ]);
});

test('a notification about another contract opens a new screen', async () => {
  const requests = await open();
  const asked = () => requests.splice(0).map(({path}) => path.split('=')[1]);
  await tapContract('00011');
  await tapContract('00059');
  expect([asked(), await paid()]).toEqual([['00011', '00059'], '00059']);
  asked();
  await tapContract('00059');
  expect([asked(), place().screens]).toEqual([['00059'], ['Home', 'DetailInstallment', 'DetailInstallment']]);
  await go(goBack);
  expect(await paid()).toBe('00011');
});

test('resets an open screen when the user selects another record from a list', async () => {
  await open();
  for (const quo_num of ['00011', '00059']) {
    await go(() => route('PreviewEndorse', {item: {quo_num}}));
    expect(screen.getByText(`แก้ไข ${quo_num}`)).toBeTruthy();
    await go(() => route('ReportEndorse'));
  }
  expect(place().screens).toEqual(['Home', 'PreviewEndorse', 'ReportEndorse']);
});

test('reopening a correction loads the latest data and keeps the typed answers', async () => {
  let job = {...storedJob, name: 'สมหญิง', lastname: 'ใจดี'};
  const requests = await open({
    [JOB]: () => job,
    '/address/getProvinces': {provinces: postalTable(['ก', 'สวน', 'บางนา', '10002'])},
    '/default/work1': {data_title: [{label: 'นาง'}]},
  });
  const edit = () => go(() => route('EditDetail', {quo_num: '1'}));
  await edit();
  fireEvent.changeText(screen.getByLabelText('ชื่อ'), 'สมศรี');
  await go(() => openOver('Wait', {}));
  job = {...job, lastname: 'มีนา'};
  requests.length = 0;
  await edit();
  // A second press loads nothing.
  await edit();
  expect(['ชื่อ', 'นามสกุล'].map((label) => screen.getByLabelText(label).props.value)).toEqual(['สมศรี', 'มีนา']);
  expect(requests.filter(({path}) => path.startsWith(JOB))).toHaveLength(1);
});
