/*
 * Handles plans typed in by hand and requests for an offer. A typed plan becomes a job through
 * `createOrUpdateLifeJob`, and its type 'key' later exempts it from health questions and from
 * signing. A request for an offer creates no job and is only added to `world.prospects`.
 */
import {
  GET_LIFE_CAMPAIGN,
  GET_LIFE_COMPANIES_KEY,
  GET_LIFE_DOCUMENT_FILES,
  GET_LIFE_KEY_PACKAGE,
  SAVE_PLAN_LIFE_FOA,
  SAVE_PLAN_LIFE_KEY,
} from '@/core/net/endpoints';
import type {SaveLifePlanRequest} from '@/core/records/life';
import {notFound} from '../../http/refusal';
import {get, type Needs, post, type Route} from '../../http/routes';
import {namedLogo} from '../../seed/insurers';
import {lifeBrochures, lifeDocuments, lifeOffers, lifePlansOf} from '../../seed/lifeOffers';
import {createOrUpdateLifeJob} from './savedPlan';

/**
 * Shared by both saving routes, which add their own fields to it.
 */
const person: Needs<SaveLifePlanRequest> = {name: 'ชื่อ', tel: 'เบอร์โทร'};

/** Endpoints for manually entered plans, for requesting offers from the staff, and for the insurers' documents. */
export const keying: Route[] = [
  get(GET_LIFE_COMPANIES_KEY, () => lifeOffers.map(({company}) => ({company, logo_path: namedLogo(company)}))),
  post(GET_LIFE_KEY_PACKAGE, ({body}) => lifePlansOf(body.company), {company: 'บริษัทประกัน'}),
  post(SAVE_PLAN_LIFE_KEY, (call) => createOrUpdateLifeJob(call, 'key'), {
    ...person,
    main: 'แผนหลัก',
    company: 'บริษัทประกัน',
  }),
  post(
    SAVE_PLAN_LIFE_FOA,
    ({body, world, user}) => {
      // This check precedes the push, so an unknown code leaves no entry behind.
      if (!world.find(body.id_cus)) throw notFound('รหัสผู้แนะนำ');
      // The signed-in user's code is set after the spread and replaces one sent in the body.
      world.prospects.push({...body, cuscode: user.profile.cuscode});
      return {};
    },
    {...person, birthDate: 'วันเกิด', planpackage: 'แบบประกัน', id_cus: 'รหัสผู้แนะนำ'},
  ),
  get(GET_LIFE_DOCUMENT_FILES, () => lifeDocuments),
  get(GET_LIFE_CAMPAIGN, () => lifeBrochures),
];
