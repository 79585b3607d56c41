import type {ReactNode} from 'react';
import {BackToMember} from '@/components/headers/BackToMember';
import {type FilterComponentProps, FilterNonmotorAuto} from '@/components/headers/FilterComponent';
import {calWeekNum} from '@/core/lib/dates/weeks';
import {lazyDialog} from '@/dialogs/frame/lazyDialog';

/** Returns the subtitle of a header; `undefined` for none. */
export const getHeaderSubtitle = (screenName: string) =>
  screenName === 'ReportCom' ? `Week ปัจจุบัน ${calWeekNum().week}` : undefined;

const PriceFilter: FilterComponentProps['Drawer'] = lazyDialog(async () => {
  const {FilterNonmotorAutoModal} = await import('@/dialogs/filters/FilterNonmotorAutoModal');
  return FilterNonmotorAutoModal;
});

type Screen = Required<Pick<FilterComponentProps, 'navigation' | 'item'>>;

/**
 * Returns a function that renders the button on the right of a header; `undefined` for none. `item` holds the route
 * parameters.
 */
export function getHeaderButtonRenderer(screenName: string, {navigation, item}: Screen): (() => ReactNode) | undefined {
  switch (screenName) {
    case 'MemberL3':
      return () => <BackToMember />;
    case 'CompareNonMotor':
      // Hides the filter button until the screen has loaded `default_items`, to which the filter can reset the search.
      return (
        item.default_items && (() => <FilterNonmotorAuto navigation={navigation} item={item} Drawer={PriceFilter} />)
      );
    default:
      return undefined;
  }
}
