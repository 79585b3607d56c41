import {GET_COMPANY_ALL, GET_FILE_CAMPAIGN, GET_REQ_COVER, GET_REQ_PHOTO} from '@/core/net/endpoints';
import {get, post, type Route} from '../http/routes';
import {insurers, logo} from '../seed/insurers';
import {WEB} from '../world/files';
import {pointsOf} from '../world/points';
import {wantsApplication, withoutSignature} from '../world/requirements';

const lines = ['HOME', 'PA', 'TRAVEL', 'HEALTH'];

export const company: Route[] = [
  get(GET_COMPANY_ALL, () =>
    insurers.map(({name}, index) => ({
      no: index + 1,
      company_name: name,
      company: name,
      icon: logo(name),
      logo_path: logo(name),
    })),
  ),
  get(
    GET_FILE_CAMPAIGN,
    ({query}) => [
      ...['ประกันรถชั้น 1', 'ประกันรถชั้น 2+'].map((name, index) => ({
        campaign_name: `${name} ${query.company}`,
        file1: `${WEB}/asset/campaign${index + 1}.png`,
        type_insure: 'ประกันรถ',
        sub_type_insure: '',
      })),
      ...lines.map((line) => ({
        campaign_name: `แผน ${line} ${query.company}`,
        file1: `${WEB}/manual.pdf`,
        type_insure: 'non-motor',
        sub_type_insure: line,
      })),
    ],
    {company: 'บริษัทประกัน'},
  ),
  get(
    GET_REQ_PHOTO,
    ({world, user}) => ({
      company: insurers.slice(0, 3).map(({name}) => name),
      signature: withoutSignature,
      couponPromotion: true,
      minAmountCoupon: 15_000,
      total_point: pointsOf(world, user.profile.cuscode).total_point,
    }),
    {quo_num: 'เลขที่ใบเสนอราคา'},
  ),
  post(GET_REQ_COVER, ({body}) => ({isReqCover: wantsApplication(body)})),
];
