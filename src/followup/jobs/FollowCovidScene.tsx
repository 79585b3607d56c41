import {SearchedJobs} from '@/components/lists/SearchedJobs';
import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {useLoad} from '@/components/screen/useLoad';
import {form_follow_covid} from '@/constants/jobs/jobLists';
import type {SearchedFields} from '@/core/lib/jobs/searchJobs';
import {route} from '@/core/navigation/navigate';
import {GET_FOLLOW_COVID_ALL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {FollowCovidItem} from '@/core/records/job';

const RenderFollowCovid = memoRow((props: {item: FollowCovidItem; onPress: () => void}) => (
  <JobCard {...props} rows={form_follow_covid} picture="document" />
));

const searched: SearchedFields<keyof FollowCovidItem> = {codes: ['quo_num', 'company'], names: []};

/** The list of COVID policies that were sold with `CovidScene`. */
export default function FollowCovidScene() {
  return (
    <SearchedJobs
      loaded={useLoad(() => GET(GET_FOLLOW_COVID_ALL), {delayMs: 500, reloadOnFocus: true})}
      renderRow={(item) => <RenderFollowCovid item={item} onPress={() => route('DetailFollowCovid', {item})} />}
      emptyLabel="ไม่มีรายการติดตามสถานะ"
      placeholder="ค้นหาตามใบเสนอราคา หรือเลขทะเบียน"
      searched={searched}
    />
  );
}
