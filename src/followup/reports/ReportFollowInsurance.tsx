import {InputSearch} from '@/components/inputs/InputSearch';
import {Content} from '@/components/layout';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {WorkList} from '@/components/lists/WorkList';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {GET_REPORT_FOLLOW_INSURANCE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {RenderFollowInsurance} from './RenderFollowInsurance';

/** The jobs whose policy can be chased. Who comes back from one finds its chases counted, and their search as it was. */
const ReportFollowInsurance = () => {
  const {result = [], load, ...state} = useLoad(() => GET(GET_REPORT_FOLLOW_INSURANCE), {onFocus: true});
  const {found, bar, searches, reload} = useSearchedRows(result, load);
  return (
    <Content>
      <InputSearch key={searches} placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ" {...bar} />
      <WorkList
        rows={found}
        keyOf={({quo_num}) => quo_num}
        renderRow={(item) => <RenderFollowInsurance item={item} />}
        emptyLabel="ไม่มีรายงานตามกรมธรรม์"
        {...state}
        onRefresh={reload}
      />
    </Content>
  );
};

export default screenWrapper()(ReportFollowInsurance);
