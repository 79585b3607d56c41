import {ScrollView} from 'react-native';
import {JobDialogs} from '../dialogs/jobs';
import {LifeDialogs} from '../dialogs/life';
import {MotorDialogs} from '../dialogs/motor';
import {Notices} from '../dialogs/notices';
import {PriceFilters} from '../dialogs/priceFilter';
import {GameDialogs} from '../dialogs/sales';
import {ScreenDialogs} from '../dialogs/screens';
import {Sheets} from '../dialogs/sheets';
import {routed} from '../routed';

/**
 * Buttons that open dialogs and sheets. Don't add other buttons: the browser tests press every button and expect a
 * dialog.
 */
export default routed(() => (
  <ScrollView contentContainerStyle={{padding: 16}}>
    <ScreenDialogs />
    <Notices />
    <JobDialogs />
    <MotorDialogs />
    <LifeDialogs />
    <PriceFilters />
    <GameDialogs />
    <Sheets />
  </ScrollView>
));
