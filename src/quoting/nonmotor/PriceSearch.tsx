import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {ContentNoScroll} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {menu_main_nonmotor} from '@/constants/menus/productMenus';
import {getParams, route} from '@/core/navigation/navigate';
import type {ParamsOf} from '@/core/navigation/routes';
import {HomeIns, PAInsScene} from '@/dialogs/filters/flatPanels';
import {useFetchPlans} from '@/dialogs/filters/useFetchPlans';

/** Returns the parameters that the menu passes to the price comparison of a line of business. */
const findComparisonParams = (flow: string) =>
  menu_main_nonmotor.find(({params}) => params?.flow === flow)?.params as ParamsOf<'CompareNonMotor'>;

/** A screen to search for home or accident insurance plans. Shows the results in the price comparison. */
const PriceSearch = screenWrapper()((props: ScreenProps) => {
  const search = useFetchPlans(props);
  const Panel = props.route.name === 'HomeIns' ? HomeIns : PAInsScene;
  return (
    <KeyboardComponent>
      <ContentNoScroll padding style={{backgroundColor: '#fff'}}>
        <HeadLine title="กรุณากรอกข้อมูลเพิ่มเติม" />
        <Panel
          default={getParams(props)}
          onChangeValue={(criteria) =>
            search(criteria, (found) => route('CompareNonMotor', {...findComparisonParams(criteria.flow), ...found}))
          }
        />
      </ContentNoScroll>
    </KeyboardComponent>
  );
});

export default PriceSearch;
