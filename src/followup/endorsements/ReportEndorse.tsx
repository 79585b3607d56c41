import {useMemo, useState} from 'react';
import {InputSearch} from '@/components/inputs/InputSearch';
import {Content} from '@/components/layout';
import {WorkList} from '@/components/lists/WorkList';
import {useLoad} from '@/components/screen/useLoad';
import {searchJobs} from '@/core/lib/jobs/searchJobs';
import {GET_REPORT_ENDORSE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {RenderFollowEndorse} from './RenderFollowEndorse';

/** The changes of policies that the agent has asked for. */
export default function ReportEndorse() {
  const {result = [], load, isLoading, hasFailed} = useLoad(() => GET(GET_REPORT_ENDORSE));
  const [text, setText] = useState('');
  const found = useMemo(() => searchJobs(result, text), [result, text]);
  return (
    <Content>
      <InputSearch
        placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ"
        onChangeText={setText}
        onClearSearch={() => setText('')}
      />
      <WorkList
        rows={found}
        keyOf={({quo_num}) => quo_num}
        renderRow={(item) => <RenderFollowEndorse item={item} />}
        emptyLabel="ไม่มีรายงานสลักหลัง"
        onRefresh={load}
        {...{isLoading, hasFailed}}
      />
    </Content>
  );
}
