import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {ContentFoot, ContentScrollView, PADDING} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {animationSlide} from '@/core/lib/animationSlide';
import {GET_ALL_COUPONS, RECEIVE_COUPONS} from '@/core/net/endpoints';
import {listAnswer} from '@/core/net/listAnswer';
import {GET, isUnanswered, POST} from '@/core/net/request';
import type {CouponItem} from '@/core/records/coupon';
import {RefreshControl} from '@/platform/RefreshControl';
import {CouponSection} from './CouponSection';
import {CoverCoupon} from './CoverCoupon';
import {couponState} from './couponText';

/**
 * Coupons that were asked for since the list last came, in whichever opening of the screen. Only one may be: what became
 * of it shows in the next list.
 */
let collected = 0;

/** The coupons that are handed out now. */
const Coupon = (props: ScreenProps) => {
  const newest = useRef<readonly CouponItem[]>([]);
  const {result, load, isLoading, hasFailed, message} = useLoad(() => listAnswer(GET(GET_ALL_COUPONS)), {
    take(coupons) {
      collected = 0;
      newest.current = coupons;
      animationSlide();
    },
  });

  const request = useRequest(props);
  const [code, setCode] = useState<CouponItem['code_show']>();
  const collect = useBusy(async ({code_show}: CouponItem) => {
    setCode(code_show);
    const current = () => newest.current.find((coupon) => coupon.code_show === code_show);
    // The list that was to follow the last coupon didn't come.
    if (collected > 0) await load();
    const coupon = current();
    if (collected > 0 || !coupon || !couponState(coupon).button) return;
    collected += 1;
    const ask = async () => {
      const answer = await POST(RECEIVE_COUPONS, {code_show: code_show ?? ''}).catch((failure) => failure);
      if (!isUnanswered(answer)) return answer;
      // The list tells whether a coupon was collected whose answer got lost.
      await load();
      return {...answer, success: current()?.status === 'receive'};
    };
    await request(ask, undefined, {loading: 'กำลังโหลดข้อมูล'});
    await delay();
    await load();
  });
  const onPress = (coupon: CouponItem) => {
    if (!collect.isBusy) return collect.run(coupon);
    props.openFlashMessage({type: 'warn', header: 'กำลังเก็บคูปองก่อนหน้า กรุณารอสักครู่'});
  };

  const hasCoupons = !!result?.length;
  return (
    <View style={styles.screen}>
      <ContentScrollView
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}
        contentContainerStyle={styles.page}
      >
        <CoverCoupon />
        <View style={styles.list}>
          {hasCoupons ? (
            <CouponSection title="คูปอง" coupons={result} busyCode={collect.isBusy ? code : null} onPress={onPress} />
          ) : (
            <LoadState {...{isLoading, hasFailed, message}} onRetry={load}>
              <EmptyComponent label="ไม่มีคูปองให้เก็บในช่วงเวลานี้" />
            </LoadState>
          )}
        </View>
      </ContentScrollView>
      {hasCoupons && hasFailed && !isLoading && (
        <ContentFoot>
          <LoadNotice message={message} onRetry={load} />
        </ContentFoot>
      )}
    </View>
  );
};

export default screenWrapper()(Coupon);

const styles = StyleSheet.create({
  screen: {flex: 1},
  page: {padding: 0},
  list: {padding: PADDING},
});
