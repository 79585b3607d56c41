import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';

/** Styles for coupons. A coupon looks like a ticket, with a stub on the left and a coloured body on the right. */
export const couponStyles = StyleSheet.create({
  leftCopon: {
    width: '25%',
    justifyContent: 'center',
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: color.place,
    borderTopLeftRadius: normalize(7),
    borderBottomLeftRadius: normalize(7),
  },
  rightCoupon: {
    width: '74%',
    padding: normalize(7),
    marginLeft: normalize(-1.5),
    backgroundColor: color.red_text_coupon,
    borderTopRightRadius: normalize(7),
    borderBottomRightRadius: normalize(7),
  },
  head2left: {fontFamily: fontType.black, fontSize: size.s20, color: color.red_coupon, textAlign: 'center'},
  textHeadCoupon: {fontFamily: fontType.medium, fontSize: size.s18, color: color.border_light},
  btnReceive: {
    paddingHorizontal: normalize(14),
    paddingVertical: 0,
    backgroundColor: color.border_light,
    borderRadius: normalize(3),
  },
  textReceive: {marginLeft: normalize(8), fontFamily: fontType.medium, fontSize: size.s18, color: color.red_coupon},
  borderCondition: {
    width: normalize(60),
    paddingHorizontal: normalize(5),
    paddingVertical: normalize(2),
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: normalize(3),
  },
  textCondition: {fontFamily: fontType.medium, fontSize: size.s14, color: '#fff', textAlign: 'center'},
  textHeadCover: {fontFamily: fontType.medium, fontSize: size.s40, color: '#fff'},
});
