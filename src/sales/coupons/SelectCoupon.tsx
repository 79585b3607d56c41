import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {InputSearch} from '@/components/inputs/InputSearch';
import {WorkList} from '@/components/lists/WorkList';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {getParams, returnChoice} from '@/core/navigation/navigate';
import {CHECK_COUPONS} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {CouponGroup} from '@/core/records/coupon';
import {CouponSection} from './CouponSection';
import {couponChoice, filterByCode, fittingCoupons, groupFittingCoupons, paymentBody} from './couponChoice';

const EMPTY = 'ไม่มีคูปอง';
/** The server's message if the user has no coupon with the entered code. */
const NO_SUCH_COUPON = 'คุณไม่มีคูปอง';

/**
 * Looks up a coupon code on the server. `groups` separates coupons that apply to the payment from those that don't.
 * `isUnknown` is set if the user has no coupon with this code.
 */
async function fetchByCode(code_key: string, payment: ReturnType<typeof paymentBody>) {
  const response = await POST(CHECK_COUPONS, {code_key, ...payment});
  return {...response, result: {groups: response.result ?? [], isUnknown: response.message === NO_SUCH_COUPON}};
}

/** Lets the user select one of their coupons for a payment. */
const SelectCoupon = (props: ScreenProps) => {
  const params = getParams<'SelectCoupon'>(props);
  const payment = paymentBody(params);
  const {result, load, isLoading, hasFailed, message} = useLoad(() => POST(CHECK_COUPONS, payment));
  const [found, setFound] = useState<readonly CouponGroup[]>();
  const [searchBarKey, setSearchBarKey] = useState(0);
  const request = useRequest(props, {latestWins: true});
  const fitting = fittingCoupons(result);

  /** Reloads the coupons, and clears the search so that all of them are shown. */
  const onRefresh = () => {
    setFound(undefined);
    setSearchBarKey((key) => key + 1);
    void load();
  };

  const onSearch = (text: string) => {
    if (!text) return;
    const matches = filterByCode(fitting, text);
    if (matches.length) return setFound(groupFittingCoupons(matches));
    return request(
      () => fetchByCode(text, payment),
      ({groups, isUnknown}) => {
        setFound(groups);
        if (isUnknown) props.openFlashMessage({type: 'warn', header: 'ไม่พบคูปอง'});
      },
    );
  };

  return (
    <View style={styles.screen}>
      <InputSearch
        key={searchBarKey}
        placeholder="พิมพ์รหัสคูปอง"
        onSubmitEditing={onSearch}
        onClearSearch={() => setFound(result && groupFittingCoupons(fitting))}
      />
      <WorkList
        rows={found ?? result ?? []}
        getKey={({type_condition}) => String(type_condition)}
        renderRow={({type_condition, coupons}) => (
          <CouponSection
            title={type_condition}
            coupons={coupons}
            emptyLabel={EMPTY}
            onPress={(coupon) => returnChoice(params.coupon_route, couponChoice(coupon))}
          />
        )}
        emptyLabel={EMPTY}
        isLoading={isLoading}
        hasFailed={hasFailed}
        message={message}
        onRefresh={onRefresh}
        onRetry={load}
      />
    </View>
  );
};

export default screenWrapper()(SelectCoupon);

const styles = StyleSheet.create({screen: {flex: 1}});
