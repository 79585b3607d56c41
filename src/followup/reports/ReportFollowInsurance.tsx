import {SearchedJobs} from '@/components/lists/SearchedJobs';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {GET_REPORT_FOLLOW_INSURANCE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {RenderFollowInsurance} from './RenderFollowInsurance';

/**
 * The jobs for which the user can remind the insurer to send the policy. When the user returns from a job, the list is
 * reloaded to update the number of reminders.
 */
const ReportFollowInsurance = () => (
  <SearchedJobs
    loaded={useLoad(() => GET(GET_REPORT_FOLLOW_INSURANCE), {reloadOnFocus: true})}
    renderRow={(item) => <RenderFollowInsurance item={item} />}
    emptyLabel="ไม่มีรายงานตามกรมธรรม์"
  />
);

export default screenWrapper()(ReportFollowInsurance);
