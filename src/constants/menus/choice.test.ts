import type {MenuItem} from '@/core/types/tables';
import {drawerMenu, homeMenu, type MenuUser, tabMenu} from './choice';
import {menu_drawer, menu_drawer_client, menu_drawer_member, menu_drawer_team, menu_drawer_tele} from './drawerMenus';
import {menu_main_client, menu_main_new, menu_tele} from './homeMenus';
import {carMenu, findMenuData, insuranceMenu, lifeMenu} from './productChoice';
import {menu_key, menu_main_life, menu_main_life_member, menu_main_nonmotor} from './productMenus';

const labels = (menu: readonly {label?: string}[]) => menu.map(({label}) => label);
const locked = (menu: readonly MenuItem[]) => labels(menu.filter(({type}) => type === 'lock'));

test.each<[string, MenuUser, readonly MenuItem[]]>([
  ['an agent', {}, menu_drawer],
  ['tele-sales staff, regardless of other roles', {isTele: true, isMember: true, isTeam: true}, menu_drawer_tele],
  ['an agent whose profile has the tele-sales flag', {isKVX: true}, menu_drawer],
  ['a member', {isMember: true, isClient: true}, menu_drawer_member],
  ['a general user who is also a referrer', {isClient: true, isTeam: true}, menu_drawer_client],
  ['a referrer', {isTeam: true}, menu_drawer_team],
])('the drawer menu matches the role of %s', (_who, user, menu) => expect(drawerMenu(user)).toBe(menu));

test.each<[string, MenuUser, string[]]>([
  ['a user with a chat group', {showChat: true}, ['หน้าหลัก', 'แจ้งเตือน', 'แชท', 'โปรไฟล์']],
  ['a user without a chat group', {showChat: false}, ['หน้าหลัก', 'แจ้งเตือน', 'โปรไฟล์']],
  ['a referrer', {isTeam: true, showChat: true}, ['โปรไฟล์', 'แจ้งเตือน']],
])('%s (%j) sees the tabs %j', (_who, user, tabs) => expect(labels(tabMenu(user))).toEqual(tabs));

test.each<[string, MenuUser, readonly MenuItem[]]>([
  ['an agent', {showChat: true}, menu_main_new],
  ['a user with a tele-sales code, but without the flag', {isTele: true, showChat: true}, menu_main_new],
  ['a user with the tele-sales flag', {isKVX: true, showChat: true}, menu_tele],
  ['a general user with the tele-sales flag', {isClient: true, isKVX: true}, menu_main_client],
])('the home menu matches the role of %s', (_who, user, menu) => expect(homeMenu(user)).toBe(menu));

test('removes the group chat from the home menu if the user has no chat', () => {
  expect(labels(homeMenu({showChat: false}, false))).toContain('Chat กลุ่ม');
  expect(labels(homeMenu({showChat: false}))).not.toContain('Chat กลุ่ม');
});

test.each<[string | undefined, MenuUser, readonly MenuItem[]]>([
  ['AUTO', {}, menu_main_nonmotor],
  ['KEY', {card_ins_type_life: 'A'}, menu_key],
  ['KEY', {isClient: true}, menu_main_client],
  [undefined, {}, []],
])('offers the insurance types that match the flow %s and the user %j', (flow, user, menu) =>
  expect(insuranceMenu(flow, user)).toEqual(menu),
);

test.each([
  [2, false],
  ['3', true],
  [false, false],
] as const)('only users of rank 3 or higher can see prices for government officers (rank %j)', (rank_type, sees) =>
  expect(labels(carMenu({rank_type})).includes('เช็คเบี้ย กบข.')).toBe(sees),
);

test('locks two items of the life menu for users without a licence', () => {
  const menu = lifeMenu({card_ins_type_life: 'N'});
  expect(locked(menu)).toEqual(['เช็คเบี้ยนอกแพ็คเกจ', 'FoA']);
  expect(menu).toHaveLength(menu_main_life.length);
  expect(locked(lifeMenu({card_ins_type_life: 'B'}))).toEqual([]);
  expect(lifeMenu({isMember: true})).toBe(menu_main_life_member);
  expect(findMenuData(['ไม่มีเมนูนี้'])).toEqual(menu_main_life);
});
