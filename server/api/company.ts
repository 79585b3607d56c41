/*
 * Serves the list of insurers, their campaign files and the requirements for a job. The lists come
 * from seed data, while the points are worked out for the signed-in user on each request.
 */
import {GET_COMPANY_ALL, GET_FILE_CAMPAIGN, GET_REQ_COVER, GET_REQ_PHOTO} from '@/core/net/endpoints';
import {get, post, type Route} from '../http/routes';
import {campaignFilesOf} from '../seed/campaignFiles';
import {insurers, logo, namedLogo} from '../seed/insurers';
import {pointsOf} from '../world/points';
import {needsAttachedApplicationForm, withoutSignature} from '../world/requirements';

/**
 * `no` is the position in `insurers` counted from 1, so reordering that list changes the numbers.
 * GET_REQ_PHOTO names only the first three insurers, so their order matters there too.
 */
export const company: Route[] = [
  get(GET_COMPANY_ALL, () =>
    insurers.map(({name}, index) => ({
      no: index + 1,
      company_name: name,
      company: name,
      icon: namedLogo(name),
      logo_path: logo(name),
    })),
  ),
  get(GET_FILE_CAMPAIGN, ({query}) => campaignFilesOf(query.company), {company: 'บริษัทประกัน'}),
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
  post(GET_REQ_COVER, ({body}) => ({isReqCover: needsAttachedApplicationForm(body)})),
];
