/*
 * Shows the life menu and decides what a pressed tile does: open a screen, show the staff
 * contacts, or open one of two other dialogs. The type of the tile makes the choice, and the
 * dialogs are mounted beside the page, ready to be opened.
 */
import {useRef, useState} from 'react';
import {MenuPage} from '@/components/screen/MenuPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {lifeMenu} from '@/constants/menus/productChoice';
import {openMenuItemScreen} from '@/core/navigation/openMenuItemScreen';
import {sessionStore} from '@/core/session/sessionStore';
import type {MenuItem} from '@/core/types/tables';
import {ModalContactLife, type ModalContactLifeHandle} from '@/dialogs/modals/ModalContactLife';
import {ModalLineContact, type ModalLineContactHandle} from '@/dialogs/modals/ModalLineContact';
import {useLifeStaffDialog} from './useLifeStaffDialog';

const LifeMenuScene = (props: ScreenProps) => {
  // The initializer runs once per mount, so a later session change does not rebuild the menu while
  // the scene stays mounted.
  const [menu] = useState(() => lifeMenu(sessionStore));
  const licence = useRef<ModalContactLifeHandle>(null);
  const staff = useRef<ModalLineContactHandle>(null);
  const lifeStaff = useLifeStaffDialog(props);

  const press = (item: MenuItem) => {
    const {type} = item;
    if (!type) return openMenuItemScreen(item);
    if (type === 'contact') return lifeStaff.open(item.params);
    // Here the type is neither empty nor 'contact': 'lock' opens the licence dialog, and any other
    // value opens the line contact dialog.
    (type === 'lock' ? licence : staff).current?.openModal();
  };

  return (
    <>
      <MenuPage menu={menu} onPress={press} />
      <ModalContactLife ref={licence} />
      {lifeStaff.dialog}
      <ModalLineContact ref={staff} />
    </>
  );
};

export default screenWrapper()(LifeMenuScene);
