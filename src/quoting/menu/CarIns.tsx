/*
 * Shows the motor products as a grid in a scrollable card. The tiles are computed from the session
 * during the render, so being an observer lets the menu follow a change of user, and a press goes
 * straight to the shared navigation helper.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView} from 'react-native';
import {CardBgWave} from '@/components/cards/CardCorner';
import {PADDING} from '@/components/layout';
import {MenuGrid} from '@/components/rows/MenuGrid';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {carMenu} from '@/constants/menus/productChoice';
import {openMenuItemScreen} from '@/core/navigation/openMenuItemScreen';
import {sessionStore} from '@/core/session/sessionStore';
import {useLowerInset} from '@/platform/useLowerInset';

/** The menu for motor insurance. */
const CarIns = observer(() => (
  <ScrollView
    bounces={false}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={{paddingBottom: PADDING + useLowerInset()}}
  >
    <CardBgWave>
      <MenuGrid menu={carMenu(sessionStore)} onPress={openMenuItemScreen} />
    </CardBgWave>
  </ScrollView>
));

export default screenWrapper()(CarIns);
