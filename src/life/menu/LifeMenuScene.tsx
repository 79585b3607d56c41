import {useRef, useState} from 'react';
import {MenuPage} from '@/components/screen/MenuPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {lifeMenu} from '@/constants/menus/productChoice';
import {route} from '@/core/navigation/navigate';
import {GET_NEWS_ALL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {LifeStaffContact} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import type {MenuItem} from '@/core/types/tables';
import {ModalContactLife, type ModalContactLifeHandle} from '@/dialogs/modals/ModalContactLife';
import {ModalContactStaff, type ModalContactStaffHandle} from '@/dialogs/modals/ModalContactStaff';
import {ModalLineContact, type ModalLineContactHandle} from '@/dialogs/modals/ModalLineContact';

/** What can be done about life insurance. */
const LifeMenuScene = ({openLoading, closeLoading}: ScreenProps) => {
  const [menu] = useState(() => lifeMenu(sessionStore));
  const licence = useRef<ModalContactLifeHandle>(null);
  const lifeStaff = useRef<ModalContactStaffHandle>(null);
  const staff = useRef<ModalLineContactHandle>(null);

  const contacts = useRef<readonly LifeStaffContact[]>([]);
  const {result, load} = useLoad(() => GET(GET_NEWS_ALL), {
    take({mycontact}) {
      contacts.current = mycontact?.life ?? [];
    },
  });
  const openStaff = async (heading: MenuItem['params']) => {
    if (!result) {
      // Without the contacts the dialog would send the user to nobody.
      openLoading();
      await load();
      closeLoading();
    }
    lifeStaff.current?.openModal(heading, contacts.current);
  };

  const press = ({type, routeName = '', params}: MenuItem) => {
    if (!type) return route(routeName, params);
    if (type === 'contact') return openStaff(params);
    (type === 'lock' ? licence : staff).current?.openModal();
  };

  return (
    <>
      <MenuPage menu={menu} onPress={press} />
      <ModalContactLife ref={licence} />
      <ModalContactStaff ref={lifeStaff} />
      <ModalLineContact ref={staff} />
    </>
  );
};

export default screenWrapper()(LifeMenuScene);
