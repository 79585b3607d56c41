import {StyleSheet, View} from 'react-native';
import {WorkList} from '@/components/lists/WorkList';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {getParams, returnChoice} from '@/core/navigation/navigate';
import {CHECK_PRODUCT} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {CardProduct} from './CardProduct';
import {giftChoice, paymentBody} from './couponChoice';

/** Lets the user select one of the free gifts that are available for a payment. */
const SelectProduct = (props: ScreenProps) => {
  const params = getParams<'SelectProduct'>(props);
  const {result = [], load, isLoading, hasFailed, message} = useLoad(() => POST(CHECK_PRODUCT, paymentBody(params)));
  return (
    <View style={styles.screen}>
      <WorkList
        rows={result}
        getKey={({proc_id}) => proc_id}
        renderRow={(gift) => (
          <CardProduct item={gift} onPress={() => returnChoice(params.coupon_route, giftChoice(gift))} />
        )}
        emptyLabel="ไม่เข้าเงื่อนไข"
        onRefresh={load}
        isLoading={isLoading}
        hasFailed={hasFailed}
        message={message}
      />
    </View>
  );
};

export default screenWrapper()(SelectProduct);

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: '#fff'}});
