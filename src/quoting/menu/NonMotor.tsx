/*
 * Shows the lines of insurance for the route's flow and the current session, with three dialogs
 * mounted next to the grid. A pressed item either navigates or opens a dialog through its ref,
 * depending on whether it has a type. The dialog about the customers' app has its own callback,
 * which the menu page calls instead of the press handler.
 */
import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {MenuPage} from '@/components/screen/MenuPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {insuranceMenu} from '@/constants/menus/productChoice';
import {getParams} from '@/core/navigation/navigate';
import {openMenuItemScreen} from '@/core/navigation/openMenuItemScreen';
import {sessionStore} from '@/core/session/sessionStore';
import type {MenuItem} from '@/core/types/tables';
import {ModalContactLife, type ModalContactLifeHandle} from '@/dialogs/modals/ModalContactLife';
import {ModalLineContact, type ModalLineContactHandle} from '@/dialogs/modals/ModalLineContact';
import {ModalB2C, type ModalB2CHandle} from '@/dialogs/modals/motor/ModalB2C';

/** The menu on which the user selects a line of business, to compare prices or to enter a quotation manually. */
const NonMotor = observer((props: ScreenProps) => {
  const {flow} = getParams<'NonMotor'>(props);
  const customerApp = useRef<ModalB2CHandle>(null);
  const staff = useRef<ModalLineContactHandle>(null);
  const licence = useRef<ModalContactLifeHandle>(null);

  const press = (item: MenuItem) => {
    const {type} = item;
    if (!type) return openMenuItemScreen(item);
    // Each type other than 'lock' ends up at the staff contact dialog, so a new type in the menu
    // data needs a branch here if it should do something else.
    (type === 'lock' ? licence : staff).current?.openModal();
  };

  return (
    <View style={styles.page}>
      <MenuPage
        menu={insuranceMenu(flow, sessionStore)}
        onPress={press}
        b2cModel={() => customerApp.current?.openModal()}
      />
      <ModalB2C ref={customerApp} />
      <ModalLineContact ref={staff} />
      <ModalContactLife ref={licence} />
    </View>
  );
});

export default screenWrapper()(NonMotor);

const styles = StyleSheet.create({page: {flex: 1}});
