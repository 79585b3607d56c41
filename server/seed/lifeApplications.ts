import type {LifeCover} from '@/core/records/life';
import {day} from '../clock';
import type {Account} from '../world/account';
import type {Job} from '../world/job';
import {personAsCustomer} from './customers';
import type {JobSeeds} from './jobSeeds';
import {lifePackages} from './lifePackages';

/** Creates life insurance sales whose application hasn't been completed, one of them for a minor. */
export function seedLifeApplications(seeds: JobSeeds, agent: Account, member: Account) {
  // Uses a package with riders, as the application otherwise has no health questions for the insured.
  const {set_package_name, main, additional} =
    lifePackages.find(({additional}) => additional?.length) ?? lifePackages[0];
  const plan: Partial<Job> = {
    set_package_name,
    main: {...main, premium: 12_600},
    additional: additional?.map((rider, index): LifeCover => ({...rider, premium: 4_200 - index * 1_300})),
  };
  const sale = {days: 1, status: 'wait-info', company: main.company, premium: 21_300};
  seeds.other(agent, 'LIFE', {
    ...sale,
    overrides: {...plan, ...personAsCustomer('เด็กหญิง', 'พิชญาภา', 'ธนเศรษฐ์สกุลวงศ์'), birthDate: day(-15 * 366)},
  });
  seeds.other(agent, 'LIFE', {
    ...sale,
    overrides: {...plan, ...personAsCustomer('นาย', 'อนุชา', 'บุญเรือง'), type_status: 'key', birthDate: '', age: '34'},
  });
  seeds.other(member, 'LIFE', {...sale, overrides: plan});
}
