import type {ReactNode} from 'react';
import {BackToMember} from '@/components/headers/BackToMember';
import {type FilterComponentProps, FilterNonmotorAuto} from '@/components/headers/FilterComponent';
import {calWeekNum} from '@/core/lib/dates/weeks';
import {lazyDialog} from '@/dialogs/frame/lazyDialog';

/** The line under a title. */
export const getHeaderSubtitle = (screenName: string) =>
  screenName === 'ReportCom' ? `Week ปัจจุบัน ${calWeekNum().week}` : undefined;

const PriceFilter: FilterComponentProps['Drawer'] = lazyDialog(async () => {
  const {FilterNonmotorAutoModal} = await import('@/dialogs/filters/FilterNonmotorAutoModal');
  return FilterNonmotorAutoModal;
});

type Screen = Required<Pick<FilterComponentProps, 'navigation' | 'item'>>;

/** The element at the right end of a title bar. `item` holds the parameters of the screen. */
export function getHeaderButton(screenName: string, {navigation, item}: Screen): (() => ReactNode) | undefined {
  switch (screenName) {
    case 'MemberL3':
      return () => <BackToMember />;
    case 'CompareNonMotor':
      // The filter goes on from where the search of the screen starts.
      return (
        item.default_items && (() => <FilterNonmotorAuto navigation={navigation} item={item} Drawer={PriceFilter} />)
      );
    default:
      return undefined;
  }
}
