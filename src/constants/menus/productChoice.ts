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

/** Whether the user has a licence to sell life insurance. */
const isLicensed = ({card_ins_type_life}: MenuUser) => card_ins_type_life === 'A' || card_ins_type_life === 'B';

/** Returns a copy of the menu in which the items with the given labels are locked. */
export const findMenuData = (labels: readonly string[] = [], menu: readonly MenuItem[] = menu_main_life): MenuItem[] =>
  menu.map((entry) =>
    entry.label && labels.includes(entry.label) ? {...entry, type: 'lock', lock_text: 'จำกัดสิทธิ์'} : entry,
  );

/**
 * Returns the menu of the lines of business, for price searches (flow "AUTO") or for manually entered quotations (flow
 * "KEY"). It is empty for other flows.
 */
export function insuranceMenu(flow: string | undefined, user: MenuUser): readonly MenuItem[] {
  if (flow !== 'AUTO' && flow !== 'KEY') return [];
  if (user.isClient) return menu_main_client;
  if (flow === 'AUTO') return menu_main_nonmotor;
  return isLicensed(user) ? menu_key : findMenuData(['ประกันชีวิต'], menu_key);
}

/** Returns the motor menu. Only users of rank 3 or higher can see prices for government officers. */
export function carMenu({isMember, rank_type}: MenuUser): readonly MenuItem[] {
  const menu = isMember ? menu_main_car_member : menu_main_car;
  return Number(rank_type) >= 3 ? menu : menu.filter(({label}) => label !== 'เช็คเบี้ย กบข.');
}

export function lifeMenu(user: MenuUser): readonly MenuItem[] {
  if (user.isMember) return menu_main_life_member;
  return isLicensed(user) ? menu_main_life : findMenuData(['เช็คเบี้ยนอกแพ็คเกจ', 'FoA']);
}
