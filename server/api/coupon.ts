import {
  CHECK_COUPONS,
  CHECK_PRODUCT,
  GET_ALL_COUPONS,
  GET_COUPON_DETAIL,
  GET_COUPON_PRO,
  MY_COUPONS,
  RECEIVE_COUPONS,
} from '@/core/net/endpoints';
import {now} from '../clock';
import {notFound, Refusal} from '../http/refusal';
import {Answer, get, post, type Route, type SignedCall} from '../http/routes';
import type {Campaign, HeldCoupon} from '../seed/coupons';
import {WEB} from '../world/files';
import type {Job} from '../world/job';
import {amountOf} from '../world/money';

const isOver = (date: string) => Date.parse(date) < now().getTime();

const campaignOf = ({world}: SignedCall, code: unknown): Campaign => {
  const campaign = world.campaigns.find(({code_show}) => code_show.toLowerCase() === String(code).toLowerCase());
  if (!campaign) throw notFound('คูปอง');
  return campaign;
};

/** A user's coupons with their state; an unused one may have grown too old. */
const held = (call: SignedCall) =>
  call.world.coupons
    .filter(({cuscode}) => cuscode === call.user.profile.cuscode)
    .map((coupon: HeldCoupon) => {
      const campaign = campaignOf(call, coupon.code_show);
      const status = coupon.status === 'receive' && isOver(campaign.end_use_date) ? 'exp' : coupon.status;
      return {...campaign, ...coupon, status: status as string};
    });

const grouped = <T extends {type_campaign: string}>(coupons: T[]) =>
  [...new Set(coupons.map(({type_campaign}) => type_campaign))].map((type_campaign) => ({
    type_campaign,
    coupons: coupons.filter((each) => each.type_campaign === type_campaign),
  }));

const gifts = [
  ['GIFT01', 'กระบอกน้ำเก็บอุณหภูมิ', 'ขนาด 500 มล.', 350, 8_000],
  ['GIFT02', 'ร่มพับอัตโนมัติ', 'กันแดดกันฝน', 290, 5_000],
  ['GIFT03', 'กล้องติดหน้ารถ', 'บันทึกภาพคมชัด', 1_290, 18_000],
] as const;

export const coupon: Route[] = [
  get(GET_ALL_COUPONS, (call) => {
    const mine = held(call);
    return call.world.campaigns
      .filter(({date_exp, type_campaign}) => !isOver(date_exp) && type_campaign !== 'คูปองต้อนรับ')
      .map((campaign) => {
        const own = mine.find(({code_show}) => code_show === campaign.code_show);
        const open = campaign.get_code < campaign.value_code ? 'active' : 'full';
        return {...campaign, quo_num: own?.quo_num, status: own?.status ?? open};
      });
  }),
  post(
    RECEIVE_COUPONS,
    (call) => {
      const campaign = campaignOf(call, call.body.code_show);
      if (held(call).some(({code_show}) => code_show === campaign.code_show)) throw new Refusal('คุณรับคูปองนี้แล้ว');
      if (campaign.get_code >= campaign.value_code) throw new Refusal('คูปองถูกรับครบสิทธิ์แล้ว');
      campaign.get_code += 1;
      call.world.coupons.push({code_show: campaign.code_show, cuscode: call.user.profile.cuscode, status: 'receive'});
      return {};
    },
    {code_show: 'รหัสคูปอง'},
  ),
  post(MY_COUPONS, (call) => grouped(held(call).filter(({status}) => status === call.body.status)), {status: 'สถานะ'}),
  post(CHECK_COUPONS, (call) => {
    const {code_key, amount_inc_prb} = call.body;
    const usable = held(call).filter(
      ({status, code_show}) =>
        status === 'receive' && (!code_key || code_show.toLowerCase().includes(String(code_key).toLowerCase())),
    );
    const fits = ({least}: Campaign) => amountOf(amount_inc_prb) >= least;
    const groups = [
      {type_condition: 'เข้าเงื่อนไข', coupons: usable.filter(fits).map((each) => ({...each, status: 'match'}))},
      {
        type_condition: 'ไม่เข้าเงื่อนไข',
        coupons: usable.filter((each) => !fits(each)).map((each) => ({...each, status: 'notMatch'})),
      },
    ].filter(({coupons}) => coupons.length);
    return new Answer(groups, groups.length ? 'สำเร็จ' : 'คุณไม่มีคูปอง');
  }),
  post(CHECK_PRODUCT, ({body}) =>
    gifts
      .filter(([, , , , least]) => amountOf(body.amount_inc_prb) >= least)
      .map(([proc_id, proc_name, proc_detail, price]) => ({
        proc_id,
        proc_name,
        proc_detail,
        price,
        proc_img: `${WEB}/asset/logo/${encodeURIComponent(proc_name)}.png`,
      })),
  ),
  post(
    GET_COUPON_PRO,
    ({body, world, user}) => {
      const job = world.jobOf(body.quo_num, user);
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

/** The window-film coupon that a customer gets with a new policy. */
const promotion = ({coupon: coupon_code, name: fullname, number_car, date_exp}: Job) => ({
  coupon_code,
  description: 'คูปองติดฟิล์มรถยนต์',
  fullname,
  number_car,
  date_exp,
  Coupon_image: `${WEB}/asset/film-coupon/${coupon_code}.png`,
});
