/*
 * Supplies the home screen with news, contacts and videos, and with calendar events that are built
 * on request. The news reply also decides whether to offer the welcome coupon.
 */
import {GET_CALENDAR_EVENT, GET_NEWS_ALL, GET_VIDEO} from '@/core/net/endpoints';
import type {CouponOffer, HomeNews} from '@/core/records/home';
import {get, type Route} from '../http/routes';
import {calendarEvents} from '../seed/calendar';
import {WELCOME} from '../seed/coupons';
import {contacts, news as items} from '../seed/news';
import {videos} from '../seed/videos';

export const news: Route[] = [
  get(GET_NEWS_ALL, ({world, user}): HomeNews => {
    const {cuscode, welcome} = user.profile;
    // Holding the coupon in any state ends the offer. The reply then carries an empty object in
    // place of the coupon.
    const hasWelcomeCoupon = world.coupons.some((coupon) => coupon.code_show === WELCOME && coupon.cuscode === cuscode);
    const welcomeCoupon: CouponOffer = {code_show: WELCOME, detail_coupon: 'คูปองเงินคืน 200 บาท', cal: '200'};
    return {news: items, mycontact: contacts, coupons: welcome && !hasWelcomeCoupon ? welcomeCoupon : {}};
  }),
  get(GET_CALENDAR_EVENT, () => calendarEvents()),
  get(GET_VIDEO, () => videos),
];
