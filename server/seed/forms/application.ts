import * as catalogue from '@/catalogue/application';
import type {FormRequest} from '@/core/records/job';
import type {FormDefinition} from '@/core/types/form';
import {provinces} from '../addresses';
import {THAILAND} from '../nonMotorLists';
import {served} from './served';

/**
 * The application forms, keyed by line of business. The names of the insurers' own forms in `src/catalogue` begin with
 * `start`. `general` is the form for all other insurers.
 */
const lines: Record<string, {start: string; general: FormDefinition}> = {
  HEALTH: {start: 'FORM_HEALTH', general: catalogue.FORM_HEALTH_DEFAULT},
  PA: {start: 'FORM_PA_', general: catalogue.FORM_PA_DEFAULT},
  HOME: {start: 'FORM_HOME_', general: catalogue.FORM_HOME_DEFAULT},
  RISK: {start: 'FORM_HOME_', general: catalogue.FORM_HOME_DEFAULT},
  TRAVEL: {start: 'FORM_TRAVEL_', general: catalogue.FORM_TRAVEL_DEFAULT},
  TRANS: {start: 'FORM_TRANS_', general: catalogue.FORM_DEFAULT_TRANS},
};

const formsOf = (flow: string) =>
  Object.entries(catalogue).filter(([name]) => lines[flow] && name.startsWith(lines[flow].start));
const companyOf = ([{company = ''}]: FormDefinition) => company;

/** Returns the insurers that have their own application form for a line of business. */
export const insurersOf = (flow: string): string[] =>
  [...new Set(formsOf(flow).map(([, form]) => companyOf(form)))].filter((name) => name.toUpperCase() !== 'DEFAULT');

/** Conditions under which a job needs an insurer's second application form, keyed by the name of this form. */
const needsSecondForm: Record<string, (job: {plan: string; destination: string}) => boolean> = {
  FORM_HEALTH_MTI3: ({plan}) => /2$/.test(plan),
  FORM_PA_VIB_2: ({plan}) => /2$/.test(plan),
  FORM_HOME_ABI_SME: ({plan}) => /sme/.test(plan),
  FORM_HOME_BKI_SME: ({plan}) => /2$/.test(plan),
  FORM_HOME_DEV: ({plan}) => /2$/.test(plan),
  FORM_TRAVEL_AXA_OUTBOUND: ({destination}) => !/ไทย|Thai/.test(destination),
};

const isInThailand = (place: unknown) => place === THAILAND || provinces.some((province) => province === place);

/** Returns the application form for a job: the insurer's own form or a general one. */
export function applicationForm(job: FormRequest): FormDefinition {
  const {flow, company, departure, destination = ''} = job;
  const plan = job.plan ?? '';
  // Uses the general form for journeys within Thailand, as the insurers' own forms ask for a passport.
  if (flow === 'TRAVEL' && isInThailand(departure) && isInThailand(destination)) return served(lines.TRAVEL.general);
  // Uses the general form for accident insurance without a plan from the price list, as it may insure a group. The
  // insurers' own forms are only for individuals.
  if (flow === 'PA' && !plan) return served(lines.PA.general);
  const own = formsOf(flow).filter(([, form]) => companyOf(form) === company);
  const [, form] =
    own.find(([name]) => needsSecondForm[name]?.({plan, destination})) ??
    own.find(([name]) => !needsSecondForm[name]) ??
    [];
  return served(form ?? lines[flow]?.general ?? catalogue.FORM_DEFAULT);
}

const searches: Record<string, FormDefinition> = {
  TRAVEL: catalogue.FORM_SEARCH_TRAVEL,
  PA: catalogue.FORM_SEARCH_PA,
  HEALTH: catalogue.FORM_SEARCH_HEALTH,
  HOME: catalogue.FORM_SEARCH_HOME,
  MISCELL: catalogue.FORM_SEARCH_MISCELL,
};
/** Returns the form for the search criteria of a price comparison. */
export const searchForm = (flow: string): FormDefinition =>
  searches[flow] ?? [{id: '1', status: 'active', section: []}];
