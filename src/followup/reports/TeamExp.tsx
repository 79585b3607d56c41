/*
 * Lists a team's expiring policies, using the current month and the type "wait" unless the route's
 * parameters say otherwise. Tabs are shown for every type.
 */
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {currentTime} from '@/core/clock';
import {dateText} from '@/core/lib/dates/dates';
import {getParams} from '@/core/navigation/navigate';
import {RenderRenewal} from './RenderRenewal';
import {RenewalList, useRenewals} from './RenewalList';

/** The expiring policies of the user's team. The parameters have defaults, as notifications can omit them. */
const TeamExp = (props: ScreenProps) => {
  // These defaults replace only `undefined`; a parameter that is `null` is passed on as `null`.
  const {
    filter = 'ลูกทีมติดตัว',
    date_filter = dateText(currentTime(), 'YYYY-MM'),
    type = 'wait',
  } = getParams<'TeamExp'>(props);
  const renewals = useRenewals({filter, date_filter, type});
  return (
    <RenewalList
      renewals={renewals}
      hasTabs
      renderRow={(item) => <RenderRenewal item={item} />}
      emptyLabel="ไม่มีรายงานเตือนการต่ออายุ"
    />
  );
};

export default screenWrapper()(TeamExp);
