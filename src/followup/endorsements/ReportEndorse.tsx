import {InputSearch} from '@/components/inputs/InputSearch';
import {Content} from '@/components/layout';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {WorkList} from '@/components/lists/WorkList';
import {useLoad} from '@/components/screen/useLoad';
import {GET_REPORT_ENDORSE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {RenderFollowEndorse} from './RenderFollowEndorse';

/** The changes of policies that the agent has asked for. */
export default function ReportEndorse() {
  const {result = [], load, isLoading, hasFailed, message} = useLoad(() => GET(GET_REPORT_ENDORSE));
  const {found, bar, searches, reload} = useSearchedRows(result, load);
  return (
    <Content>
      <InputSearch key={searches} placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ" {...bar} />
      <WorkList
        rows={found}
        keyOf={({quo_num}) => quo_num}
        renderRow={(item) => <RenderFollowEndorse item={item} />}
        emptyLabel="ไม่มีรายงานสลักหลัง"
        {...{isLoading, hasFailed, message, onRefresh: reload}}
      />
    </Content>
  );
}
