/*
 * Lays out coupon cards in two groups, by whether the coupon meets its conditions, followed by a
 * group with a premium product. The coupon cards come from one base record, whose status and texts
 * are replaced for each sample. Nothing here holds state, and the pictures come from the gallery's
 * own `picture` helper.
 */
import {ScrollView, View} from 'react-native';
import type {CouponItem} from '@/core/records/coupon';
import {CardCoupon} from '@/sales/coupons/CardCoupon';
import {CardProduct} from '@/sales/coupons/CardProduct';
import {ContentCoupon} from '@/sales/coupons/ContentCoupon';
import {CoverCoupon} from '@/sales/coupons/CoverCoupon';
import {picture} from '../picture';

/**
 * The base is an active coupon, shown once unchanged. Copies must put their own fields after the
 * spread, or the base values would win. It can be used from the moment of `date_start`, but
 * `end_use_date` falls a month after `date_exp`, so the two periods differ.
 */
const coupon: CouponItem = {
  status: 'active',
  code_show: 'KUV100',
  name_campaign: 'ส่งท้ายปี',
  detail_campaign: 'รับเงินคืน 100 บาท เมื่อชำระครบ 5,000 บาท',
  title_box1: 'คูปอง',
  title_box2: '100',
  title_box3: 'บาท',
  value_code: 10,
  get_code: 3,
  date_start: '2026-12-01T00:00:00',
  date_exp: '2026-12-31T23:59:00',
  start_use_date: '2026-12-01T00:00:00',
  end_use_date: '2027-01-31T23:59:00',
  condition: [{detail: 'ใช้ได้เมื่อเบี้ยประกันตั้งแต่ 5,000 บาทขึ้นไป'}, {detail: 'ใช้ได้ 1 ครั้งต่อ 1 กรมธรรม์'}],
  quo_num: 'KV6912-00012',
};

/** A coupon in each of its states, and a gift. */
export default () => (
  <ScrollView>
    <CoverCoupon />
    <View style={{padding: 12, gap: 12}}>
      <ContentCoupon title="เข้าเงื่อนไข">
        <CardCoupon item={coupon} />
        <CardCoupon item={{...coupon, status: 'match', title_box2: '5', title_box3: '%'}} />
        <CardCoupon item={{...coupon, status: 'receive', title_box2: '1,500'}} />
      </ContentCoupon>
      <ContentCoupon title="ไม่เข้าเงื่อนไข">
        {['notMatch', 'use', 'full', 'exp', 'cancel'].map((status) => (
          <CardCoupon key={status} item={{...coupon, status, name_campaign: 'โปรโมชั่นประกันรถยนต์ชั้น 1 ต้อนรับปีใหม่'}} />
        ))}
      </ContentCoupon>
      <ContentCoupon title="สินค้าพรีเมียม">
        <CardProduct
          item={{
            proc_id: 'GIFT01',
            proc_name: 'กระบอกน้ำเก็บอุณหภูมิ',
            proc_detail: 'ขนาด 500 มล.',
            price: 1290,
            proc_img: picture('#698FF2', 200, 260),
          }}
        />
      </ContentCoupon>
    </View>
  </ScrollView>
);
