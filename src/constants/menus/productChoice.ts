import type {MenuItem} from '@/core/types/tables';
import type {MenuUser} from './choice';
import {menu_main_client} from './homeMenus';
import {
  menu_key,
  menu_main_car,
  menu_main_car_member,
  menu_main_life,
  menu_main_life_member,
  menu_main_nonmotor,
} from './productMenus';

/** Licences to sell life insurance. */
const isLicensed = ({card_ins_type_life}: MenuUser) => card_ins_type_life === 'A' || card_ins_type_life === 'B';

/** A new menu in which the entries with these captions are locked. */
export const findMenuData = (labels: readonly string[] = [], menu: readonly MenuItem[] = menu_main_life): MenuItem[] =>
  menu.map((entry) =>
    entry.label && labels.includes(entry.label) ? {...entry, type: 'lock', lock_text: 'จำกัดสิทธิ์'} : entry,
  );

/** The insurance types: for quoting (flow "AUTO") or for jobs keyed by hand (flow "KEY"). */
export function insuranceMenu(flow: string | undefined, user: MenuUser): readonly MenuItem[] {
  if (flow !== 'AUTO' && flow !== 'KEY') return [];
  if (user.isClient) return menu_main_client;
  if (flow === 'AUTO') return menu_main_nonmotor;
  return isLicensed(user) ? menu_key : findMenuData(['ประกันชีวิต'], menu_key);
}

/** The motor menu. Price checks for government officers are for the upper ranks. */
export function carMenu({isMember, rank_type}: MenuUser): readonly MenuItem[] {
  const menu = isMember ? menu_main_car_member : menu_main_car;
  return Number(rank_type) >= 3 ? menu : menu.filter(({label}) => label !== 'เช็คเบี้ย กบข.');
}

export function lifeMenu(user: MenuUser): readonly MenuItem[] {
  if (user.isMember) return menu_main_life_member;
  return isLicensed(user) ? menu_main_life : findMenuData(['เช็คเบี้ยนอกแพ็คเกจ', 'FoA']);
}
