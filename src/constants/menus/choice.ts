import type {UserKind} from '@/core/session/who';
import type {MenuItem, TabMenuItem} from '@/core/types/tables';
import {menu_drawer, menu_drawer_client, menu_drawer_member, menu_drawer_team, menu_drawer_tele} from './drawerMenus';
import {menu_main_client, menu_main_new, menu_tele} from './homeMenus';
import {menu_tab, menu_tab_team} from './tabMenus';

/** The user data on which the menus depend. */
export interface MenuUser extends Partial<UserKind> {
  showChat?: boolean;
  rank_type?: number | string | false;
  card_ins_type_life?: string;
}

export function drawerMenu({isTele, isMember, isClient, isTeam}: MenuUser): readonly MenuItem[] {
  if (isTele) return menu_drawer_tele;
  if (isMember) return menu_drawer_member;
  if (isClient) return menu_drawer_client;
  return isTeam ? menu_drawer_team : menu_drawer;
}

export const tabMenu = ({isTeam, showChat}: MenuUser): readonly TabMenuItem[] =>
  (isTeam ? menu_tab_team : menu_tab).filter(({label}) => showChat || label !== 'แชท');

/**
 * Returns the home menu. Once the home screen's news has loaded (`isLoaded`), users without a group chat no longer see
 * the chat tile.
 */
export function homeMenu({isClient, isKVX, showChat}: MenuUser, canHideChatTile = true): readonly MenuItem[] {
  if (isClient) return menu_main_client;
  const menu = isKVX ? menu_tele : menu_main_new;
  return canHideChatTile && !showChat ? menu.filter(({label}) => label !== 'Chat กลุ่ม') : menu;
}
