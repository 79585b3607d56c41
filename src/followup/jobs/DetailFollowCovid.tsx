import {StyleSheet} from 'react-native';
import {ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {getParams} from '@/core/navigation/navigate';
import {GET_DETAIL_FOLLOW_COVID} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import {AccorAddressCovid, AccorCoverCovid, AccorCusCovid, AccorInsCovid} from '@/dialogs/cards/covid/AccorCovid';
import {AccorOtherCovid} from '@/dialogs/cards/covid/AccorOtherCovid';
import {RefreshControl} from '@/platform/RefreshControl';

const nothing: OpenRecord = {};
const closed: readonly number[] = [];

/** A sold COVID policy. */
const DetailFollowCovid = (props: ScreenProps) => {
  const {item} = getParams<'DetailFollowCovid'>(props);
  const {result, isLoading, hasFailed, load} = useLoad(() => GET(GET_DETAIL_FOLLOW_COVID(item.quo_num)), {
    about: item.quo_num,
  });
  const {customer, cus_address, insurance, coverage, other} = result ?? {};
  return (
    <ContentScrollView
      contentContainerStyle={styles.page}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}
    >
      {hasFailed && !isLoading && <LoadNotice onRetry={load} />}
      <AccorCusCovid item={customer ?? nothing} />
      <AccorAddressCovid item={cus_address ?? nothing} value={closed} />
      <AccorInsCovid item={insurance ?? nothing} value={closed} />
      <AccorCoverCovid item={coverage ?? nothing} value={closed} />
      <AccorOtherCovid item={other ?? nothing} value={closed} />
    </ContentScrollView>
  );
};

export default screenWrapper()(DetailFollowCovid);

const styles = StyleSheet.create({page: {paddingBottom: normalize(50)}});
