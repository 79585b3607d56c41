import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {InputSearch} from '@/components/inputs/InputSearch';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm, Content} from '@/components/layout';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {WorkList} from '@/components/lists/WorkList';
import {JobHead} from '@/components/rows/JobHead';
import {memoRow} from '@/components/rows/memoRow';
import {useLoad} from '@/components/screen/useLoad';
import {form_follow_covid} from '@/constants/jobs/jobLists';
import {withValue} from '@/core/lib/text/displayText';
import {route} from '@/core/navigation/navigate';
import {GET_FOLLOW_COVID_ALL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {FollowCovidItem} from '@/core/records/job';
import {normalize} from '@/core/scaling';

const RenderFollowCovid = memoRow(({item, onPress}: {item: FollowCovidItem; onPress: () => void}) => (
  <CardForm>
    <JobHead item={item} picture="document">
      <ButtonView title="ดูข้อมูล" width="30%" onPress={() => onPress()} />
    </JobHead>
    <View style={styles.body}>
      {form_follow_covid.map((row) => (
        <LabelRow key={row.label} item={withValue(row, item)} />
      ))}
    </View>
  </CardForm>
));

const searched = {codes: ['quo_num', 'company'], names: []};

/** The COVID policies that were sold on one screen. */
export default function FollowCovidScene() {
  const {result = [], load, isLoading, hasFailed} = useLoad(() => GET(GET_FOLLOW_COVID_ALL), {pause: 500});
  const {found, bar, searches, restart} = useSearchedRows(result, searched);
  const onRefreshing = () => {
    restart();
    void load();
  };
  return (
    <Content>
      <InputSearch key={searches} placeholder="ค้นหาตามใบเสนอราคา หรือเลขทะเบียน" {...bar} />
      <WorkList
        rows={found}
        keyOf={({quo_num}) => quo_num}
        renderRow={(item) => (
          <RenderFollowCovid item={item} onPress={() => route('DetailFollowCovid', {item, onRefreshing})} />
        )}
        {...{isLoading, hasFailed, onRefresh: onRefreshing}}
        emptyLabel="ไม่มีรายการติดตามสถานะ"
      />
    </Content>
  );
}

const styles = StyleSheet.create({body: {marginTop: normalize(10)}});
