/*
 * Lists the requested endorsements and loads them again whenever the screen regains focus, so that
 * a changed status appears. Searching works on the loaded rows and sends no request.
 */
import {SearchedJobs} from '@/components/lists/SearchedJobs';
import {useLoad} from '@/components/screen/useLoad';
import {GET_REPORT_ENDORSE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {RenderFollowEndorse} from './RenderFollowEndorse';

/** The report of the endorsements that the agent has requested. */
export default function ReportEndorse() {
  return (
    <SearchedJobs
      loaded={useLoad(() => GET(GET_REPORT_ENDORSE), {reloadOnFocus: true})}
      renderRow={(item) => <RenderFollowEndorse item={item} />}
      emptyLabel="ไม่มีรายงานสลักหลัง"
    />
  );
}
