import {screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import {openScreen} from '../../../tools/test/openScreen';
import Home from './Home';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));

const NEWS = '/news/get_all';
const news = [{type: 'news', title: 'ข่าว', description: 'https://kuv.test/', image: 'https://kuv.test/1.png'}];
const answers = {
  [NEWS]: {news, coupons: null, mycontact: null},
  '/notification/getLastNoti': {},
  '/auth/check_card': {},
  '/auth/get_version': {version: '99.0.0', arr_detail: ['เมนูใหม่']},
  '/auth/edit_profile': {},
};

beforeEach(() => sessionStore.set({access_token: 'T', user_status: 1, province_cur: 'เชียงใหม่'}));

test.each(['/notification/getLastNoti', '/auth/check_card', NEWS])('without %s the rest is there', async (path) => {
  await openScreen(Home, {answers: {...answers, [path]: 'TIMEOUT_ERROR'}});
  expect(screen.getByText('- เมนูใหม่')).toBeOnTheScreen();
  expect(screen.queryAllByText('โหลดข่าวสารไม่สำเร็จ')).toHaveLength(path === NEWS ? 1 : 0);
});

test('news that could not be loaded can be asked for again', async () => {
  const opened = await openScreen(Home, {
    answers: {...answers, '/auth/get_version': {version: '0'}, [NEWS]: 'TIMEOUT_ERROR'},
  });
  opened.answers[NEWS] = answers[NEWS];
  await opened.press('ลองอีกครั้ง');
  expect(screen.queryByText('โหลดข่าวสารไม่สำเร็จ')).toBeNull();
  expect(screen.getByRole('link', {name: 'ข่าว'})).toBeOnTheScreen();
});
