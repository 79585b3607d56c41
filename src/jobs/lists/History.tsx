/*
 * Shows the jobs page by page and passes the pressed one whole to `CustomerInfo`. `useJobPages`
 * supplies the query with the filter, keyword and offset, and `JobPages` draws the result.
 */
import {JobPages} from '@/components/lists/JobPages';
import {useJobPages} from '@/components/lists/useJobPages';
import {RenderFollow} from '@/components/rows/RenderFollow';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getFlow} from '@/core/lib/jobs/flows';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_HISTORY_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';

/** The customer history: the jobs of the user's customers. */
const History = (props: ScreenProps) => {
  // Without a `flow`, the list starts with car insurance; 'LIFE' starts it with life insurance.
  const type = getFlow(getParams<'History'>(props).flow);
  const jobs = useJobPages((query) => POST(GET_HISTORY_ALL, query), {type, reloadsOnEmpty: true});
  return (
    <JobPages
      jobs={jobs}
      renderRow={(item) => <RenderFollow item={item} onPress={() => route('CustomerInfo', {item})} />}
      emptyLabel="ไม่มีรายการประวัติลูกค้า"
    />
  );
};

export default screenWrapper()(History);
