/*
 * Renders the life menu with a prepared session and news answer, then checks the tiles, the
 * dialogs and the recorded navigation. The open helper sets the session before it opens the scene,
 * because the scene builds its menu from the session on its first render.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import LifeMenuScene from './LifeMenuScene';

const NEWS = '/news/get_all';
const staff = {contacts: {tel: '021000111', name: 'คุณวิภา', line: 'https://a.b', line_name: '@kuvlife'}};
const open = (user: object, news: unknown = {mycontact: {life: [staff]}}) => {
  // The user argument is spread last, so a test names just the fields that differ from these
  // defaults.
  sessionStore.set({isMember: false, card_ins_type_life: '', ...user});
  return openScreen(LifeMenuScene, {answers: {[NEWS]: news}});
};

test.each([
  ['a member with any licence', {isMember: true, card_ins_type_life: 'A'}, 6, 0],
  ['an agent with a licence', {card_ins_type_life: 'B'}, 12, 0],
  ['an agent without a licence', {card_ins_type_life: 'N'}, 12, 2],
])(
  'shows members a shorter menu, and locks tiles only for agents without a licence (%s)',
  async (_, user, tiles, locked) => {
    await open(user);
    expect(screen.getAllByRole('button')).toHaveLength(tiles);
    expect(screen.queryAllByText('จำกัดสิทธิ์')).toHaveLength(locked);
  },
);

test('pressing a tile opens its dialog or screen', async () => {
  const {moves, press} = await open({card_ins_type_life: 'N'});
  await press(/FoA/);
  expect(screen.getByText('บัตรตัวแทน/บัตรนายหน้าประกันชีวิต')).toBeTruthy();
  await press('ปิด');
  await press(/เมนูเคลม/);
  expect(screen.getByText('เพื่อเช็คเบี้ยและแจ้งงาน')).toBeTruthy();
  await press('ปิด');
  await press('รอแจ้งงานประกัน');
  expect(moves).toEqual([['route', 'Wait', {flow: 'ประกันชีวิต'}]]);
});

test('requests the staff contacts again if they failed to load', async () => {
  // The first load fails, so the scene has no contacts to show. Pressing the tile then sends a new
  // request, which gets the answer stored on the next line.
  const {answers, press, moves} = await open({card_ins_type_life: 'A'}, 'NETWORK_ERROR');
  answers[NEWS] = {mycontact: {life: [staff]}};
  await press('เช็คเบี้ยนอกแพ็คเกจ');
  expect(screen.getByText('เช็คเบี้ยนอกแพ็คเกจกรุณาติดต่อเจ้าหน้าที่')).toBeTruthy();
  expect(screen.getByText('@kuvlife')).toBeTruthy();
  expect(moves).toEqual([]);
});
