import {
  GET_LIFE_CAMPAIGN,
  GET_LIFE_COMPANIES_KEY,
  GET_LIFE_DOCUMENT_FILES,
  GET_LIFE_KEY_PACKAGE,
  SAVE_PLAN_LIFE_FOA,
  SAVE_PLAN_LIFE_KEY,
} from '@/core/net/endpoints';
import type {LifeCover} from '@/core/records/life';
import {get, post, type Route} from '../../http/routes';
import {lifeInsurers, logo} from '../../seed/insurers';
import {lifePackages} from '../../seed/lifePackages';
import {WEB} from '../../world/files';
import {savePlan} from './savedPlan';

const files = (names: readonly string[]) => () =>
  lifeInsurers.map(({name}) => ({
    company: name,
    logo_path: logo(name),
    files: names.map((filename) => ({filename, path: `${WEB}/manual.pdf`})),
  }));

/** Plans outside the packages, prospects, and what insurers hand out. */
export const keying: Route[] = [
  get(GET_LIFE_COMPANIES_KEY, () => lifeInsurers.map(({name}) => ({company: name, logo_path: logo(name)}))),
  post(
    GET_LIFE_KEY_PACKAGE,
    ({body}) => {
      const sets = lifePackages.filter(({main}) => main.company === body.company);
      const named = (covers: readonly LifeCover[]) =>
        [...new Set(covers.map(({name_package}) => name_package))].map((name) => ({label: name, value: name}));
      return {
        main: named(sets.map(({main}) => main)),
        additional: named(sets.flatMap(({additional = []}) => additional)),
      };
    },
    {company: 'บริษัทประกัน'},
  ),
  post(SAVE_PLAN_LIFE_KEY, (call) => savePlan(call, 'key'), {main: 'แผนหลัก', name: 'ชื่อ', company: 'บริษัทประกัน'}),
  post(SAVE_PLAN_LIFE_FOA, ({body, world, user}) => {
    world.prospects.push({...body, cuscode: user.profile.cuscode});
    return {};
  }),
  get(GET_LIFE_DOCUMENT_FILES, files(['ใบคำขอเอาประกันชีวิต', 'หนังสือยินยอมหักบัญชี'])),
  get(GET_LIFE_CAMPAIGN, files(['โบรชัวร์แผนออมทรัพย์', 'โบรชัวร์แผนสุขภาพ'])),
];
