/*
 * Lists campaigns, hands out their coupons and checks which coupons and gifts suit a premium. A
 * campaign holds the shared data and the number of coupons given out, while a held coupon holds
 * only the user's part; `couponsOfUser` joins the two by code. Window film coupons are separate:
 * GET_COUPON_PRO stores their code on a job, and GET_COUPON_DETAIL finds the job by that code.
 */
import {
  CHECK_COUPONS,
  CHECK_PRODUCT,
  GET_ALL_COUPONS,
  GET_COUPON_DETAIL,
  GET_COUPON_PRO,
  MY_COUPONS,
  RECEIVE_COUPONS,
} from '@/core/net/endpoints';
import type {CouponGroup, CouponItem, GiftItem} from '@/core/records/coupon';
import {now} from '../clock';
import {notFound, Refusal} from '../http/refusal';
import {Answer, get, post, type Route, type SignedCall} from '../http/routes';
import {type Campaign, gifts, type HeldCoupon} from '../seed/coupons';
import {WEB} from '../world/files';
import type {Job} from '../world/job';
import {amountOf} from '../world/money';

/**
 * A date that can't be parsed gives `NaN`, for which the comparison is false, so it counts as not
 * over.
 */
const isOver = (date: string) => Date.parse(date) < now().getTime();

const isSameCode = (one: string, other: unknown) => one.toLowerCase() === String(other).toLowerCase();

/**
 * Throws for an unknown code, so callers always get a campaign. `addCouponByCode` searches by
 * itself because a wrong code must not end its request.
 */
const findCampaign = ({world}: SignedCall, code: unknown): Campaign => {
  const campaign = world.campaigns.find(({code_show}) => isSameCode(code_show, code));
  if (!campaign) throw notFound('คูปอง');
  return campaign;
};

/**
 * Returns the user's coupons with the data of their campaigns. Expired coupons that the user hasn't used get the status
 * "exp".
 */
const couponsOfUser = (call: SignedCall) =>
  call.world.coupons
    .filter(({cuscode}) => cuscode === call.user.profile.cuscode)
    .map((coupon: HeldCoupon) => {
      const campaign = findCampaign(call, coupon.code_show);
      // Expiry is worked out on each read, and the stored status stays "receive". Coupons with
      // another status keep it after the end date.
      const status = coupon.status === 'receive' && isOver(campaign.end_use_date) ? 'exp' : coupon.status;
      // The order matters: fields of the held coupon replace those of the campaign, and the
      // computed status replaces both.
      return {...campaign, ...coupon, status};
    });

/**
 * Groups appear in the order in which their type first occurs, and coupons keep their order within
 * a group. No coupons give no groups.
 */
const groupByType = (coupons: readonly CouponItem[]): CouponGroup[] =>
  [...new Set(coupons.map(({type_campaign}) => type_campaign))].map(
    (type_campaign): CouponGroup => ({
      type_campaign,
      coupons: coupons.filter((each) => each.type_campaign === type_campaign),
    }),
  );

/** Whether a campaign is still running. Returns `false` for welcome coupons, which only the home screen offers. */
const isOpen = ({date_exp, type_campaign}: Campaign) => !isOver(date_exp) && type_campaign !== 'คูปองต้อนรับ';
/**
 * With a limit of 100, the last coupon can be given while 99 are out.
 */
const hasCouponsLeft = ({get_code, value_code}: Campaign) => get_code < value_code;

/**
 * Checks nothing itself, so callers must first make sure that coupons are left and that the user
 * has none. The counter and the list change together to stay in step.
 */
function addCoupon({world, user}: SignedCall, campaign: Campaign) {
  campaign.get_code += 1;
  world.coupons.push({code_show: campaign.code_show, cuscode: user.profile.cuscode, status: 'receive'});
}

/**
 * Gives the user the coupon whose code they have entered, if it is still available and the user doesn't have it yet.
 */
function addCouponByCode(call: SignedCall, code: unknown) {
  const campaign = call.world.campaigns.find(({code_show}) => isSameCode(code_show, code));
  const isHeld = couponsOfUser(call).some(({code_show}) => code_show === campaign?.code_show);
  // Does nothing if a condition fails. The caller then simply finds no new coupon.
  if (campaign && !isHeld && isOpen(campaign) && hasCouponsLeft(campaign)) addCoupon(call, campaign);
}

/**
 * The handlers can use `promotion`, although it is declared below, because they only run after the
 * whole module has loaded.
 */
export const coupon: Route[] = [
  get(GET_ALL_COUPONS, (call) => {
    const ownCoupons = couponsOfUser(call);
    return call.world.campaigns.filter(isOpen).map((campaign): CouponItem => {
      const ownCoupon = ownCoupons.find(({code_show}) => code_show === campaign.code_show);
      const availability = hasCouponsLeft(campaign) ? 'active' : 'full';
      // The status of the user's own coupon takes precedence, so a user who holds one doesn't see
      // "full" when the campaign runs out.
      return {...campaign, quo_num: ownCoupon?.quo_num, status: ownCoupon?.status ?? availability};
    });
  }),
  post(
    RECEIVE_COUPONS,
    (call) => {
      const campaign = findCampaign(call, call.body.code_show);
      // Comes before the check for remaining coupons, so a user who already holds the coupon is
      // told so even if none are left.
      if (couponsOfUser(call).some(({code_show}) => code_show === campaign.code_show))
        throw new Refusal('คุณรับคูปองนี้แล้ว');
      if (!hasCouponsLeft(campaign)) throw new Refusal('คูปองถูกรับครบสิทธิ์แล้ว');
      addCoupon(call, campaign);
      return {};
    },
    {code_show: 'รหัสคูปอง'},
  ),
  post(MY_COUPONS, (call) => groupByType(couponsOfUser(call).filter(({status}) => status === call.body.status)), {
    status: 'สถานะ',
  }),
  post(CHECK_COUPONS, (call): CouponGroup[] | Answer<CouponGroup[]> => {
    const {code_key = '', amount_inc_prb} = call.body;
    // Must run before the list is read, so that a coupon just added is part of this answer.
    if (code_key) addCouponByCode(call, code_key);
    // Part of a code is enough here, whereas adding a coupon takes the whole code.
    const usable = couponsOfUser(call).filter(
      ({status, code_show}) => status === 'receive' && code_show.toLowerCase().includes(String(code_key).toLowerCase()),
    );
    if (!usable.length) return new Answer([], 'คุณไม่มีคูปอง');
    // The minimum itself is enough: a premium of 15,000 meets a minimum of 15,000. "match" and
    // "notMatch" below are set on copies and never stored.
    const fits = ({least}: Campaign) => amountOf(amount_inc_prb) >= least;
    const others = usable.filter((each) => !fits(each));
    return [
      // The coupons whose minimum premium is reached. This group may be empty.
      {type_condition: 'เข้าเงื่อนไข', coupons: usable.filter(fits).map((each) => ({...each, status: 'match'}))},
      ...(others.length
        ? [{type_condition: 'ไม่เข้าเงื่อนไข', coupons: others.map((each) => ({...each, status: 'notMatch'}))}]
        : []),
    ];
  }),
  post(CHECK_PRODUCT, ({body}) =>
    gifts
      .filter(({least}) => amountOf(body.amount_inc_prb) >= least)
      .map((gift): GiftItem => ({...gift, proc_img: `${WEB}/asset/gift/${gift.proc_id}.png`})),
  ),
  post(
    GET_COUPON_PRO,
    ({body, world, user}) => {
      const job = world.jobOf(body.quo_num, user);
      // A quotation number ending in 00123 gives FILM00123. Repeating the request gives the same
      // code.
      job.coupon = `FILM${job.quo_num.slice(-5)}`;
      return promotion(job);
    },
    {quo_num: 'เลขที่ใบเสนอราคา'},
  ),
  get(
    GET_COUPON_DETAIL,
    ({query, world, user}) => {
      const job = world.jobsOf(user).find(({coupon: code}) => code === query.coupon_code);
      if (!job) throw notFound('คูปอง');
      return promotion(job);
    },
    {coupon_code: 'รหัสคูปอง'},
  ),
];

/** Returns the window film coupon that a customer receives for a motor job with a high premium. */
const promotion = ({coupon: coupon_code, name: fullname, number_car, date_exp}: Job) => ({
  coupon_code,
  description: 'คูปองติดฟิล์มรถยนต์',
  fullname,
  number_car,
  date_exp,
  Coupon_image: `${WEB}/asset/film-coupon/${coupon_code}.png`,
});
