import {InputSearch} from '@/components/inputs/InputSearch';
import {Content} from '@/components/layout';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {WorkList} from '@/components/lists/WorkList';
import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {useLoad} from '@/components/screen/useLoad';
import {form_follow_covid} from '@/constants/jobs/jobLists';
import {route} from '@/core/navigation/navigate';
import {GET_FOLLOW_COVID_ALL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {FollowCovidItem} from '@/core/records/job';

const RenderFollowCovid = memoRow((props: {item: FollowCovidItem; onPress: () => void}) => (
  <JobCard {...props} rows={form_follow_covid} picture="document" />
));

const searched = {codes: ['quo_num', 'company'], names: []};

/** The COVID policies that were sold on one screen. */
export default function FollowCovidScene() {
  const {result = [], load, isLoading, hasFailed, message} = useLoad(() => GET(GET_FOLLOW_COVID_ALL), {pause: 500});
  const {found, bar, searches, reload} = useSearchedRows(result, load, searched);
  return (
    <Content>
      <InputSearch key={searches} placeholder="ค้นหาตามใบเสนอราคา หรือเลขทะเบียน" {...bar} />
      <WorkList
        rows={found}
        keyOf={({quo_num}) => quo_num}
        renderRow={(item) => (
          <RenderFollowCovid item={item} onPress={() => route('DetailFollowCovid', {item, onRefreshing: reload})} />
        )}
        {...{isLoading, hasFailed, message, onRefresh: reload}}
        emptyLabel="ไม่มีรายการติดตามสถานะ"
      />
    </Content>
  );
}
