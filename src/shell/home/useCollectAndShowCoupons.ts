import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {useSendOnce} from '@/components/screen/useSendOnce';
import {toList} from '@/core/forms/given';
import {dispatch} from '@/core/navigation/navigate';
import {MY_COUPONS, RECEIVE_COUPONS} from '@/core/net/endpoints';
import {isResponseLost, POST} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import type {CouponOffer} from '@/core/records/home';

/**
 * Shown if the request for a coupon gets no response. The user may still have received the coupon, so the message asks
 * them to check their list of coupons.
 */
const NO_RESPONSE = 'ยังไม่ทราบผลการรับคูปอง กรุณาตรวจสอบที่ "คูปองของฉัน"';

/** Returns a function that collects an offered coupon, and then shows the user's coupons. */
export function useCollectAndShowCoupons(screen: Pick<ScreenProps, 'openLoading' | 'closeLoading'>) {
  const request = useRequest(screen);
  const sendOnce = useSendOnce();

  return ({code_show}: CouponOffer) => {
    const isReceived = async () => {
      const {result} = await POST(MY_COUPONS, {status: 'receive'});
      return toList(result).some(({coupons}) => coupons?.some((coupon) => coupon.code_show === code_show));
    };
    const receive = async () => {
      const upload = () => POST(RECEIVE_COUPONS, {code_show});
      const response = await catchFailure(sendOnce({code_show}, upload, isReceived));
      return isResponseLost(response) ? {...response, message: NO_RESPONSE} : response;
    };
    return request(receive, () => dispatch('MyCoupon', {}, true));
  };
}
