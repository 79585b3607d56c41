/*
 * Shows one job's commission and details, starting from the list row passed as a parameter. The
 * full job is then fetched by its `quo_num` and merged over that row. The cards take their data
 * from the merged job, so they are filled at once and updated when the response arrives, and a
 * failed request leaves them usable below a notice.
 */
import {StyleSheet} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {getParams} from '@/core/navigation/navigate';
import {GET_DETAIL_HISTORY} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {JobCards} from '@/dialogs/cards/jobs/JobCards';
import {AccorComLife} from '@/dialogs/cards/sales/AccorComLife';
import {AccorCommission} from '@/dialogs/cards/sales/AccorCommission';
import {mergeJobCommission} from './mergeJobCommission';

/**
 * A job's commission and details. Until the job has loaded, the screen shows the data of its row in the commission
 * list.
 */
const ComInfo = (props: ScreenProps) => {
  const {item} = getParams<'ComInfo'>(props);
  const {quo_num, count} = item;
  const {result, isLoading, hasFailed, load} = useLoad(() => GET(GET_DETAIL_HISTORY(quo_num)));
  // Before a successful load there is no stored job, and the merge works from the row alone. The
  // response is a list, of which the first entry is used.
  const job = mergeJobCommission(item, result?.[0]);

  // `life_install` is read without a null check, so the merged job must always have a list, even
  // before loading. `count` tells the list of payments which payment the row stands for.
  return (
    <ContentScrollView>
      {hasFailed && <LoadNotice onRetry={load} style={styles.notice} />}
      <JobCards item={job} address={0} value={[]} />
      <AccorCommission item={job} />
      {job.life_install.length > 0 && <AccorComLife item={job.life_install} count={count} />}
      {isLoading && <SkeletonBox style={styles.waiting} />}
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(ComInfo);

const styles = StyleSheet.create({
  notice: {marginBottom: normalize(12)},
  waiting: {height: normalize(64), marginTop: normalize(12)},
});
