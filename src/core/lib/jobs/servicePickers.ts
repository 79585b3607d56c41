import type {RouteName} from '@/core/navigation/routes';
import * as url from '@/core/net/endpoints';
import type {SubmittedAnswers} from '@/core/records/job';
import type {LifeInsurer} from '@/core/records/life';
import type {CampaignInsurer} from '@/core/records/material';
import type {Flow, NonMotorPlan, SearchLists} from '@/core/records/nonMotor';
import type {PaymentDetail, SentChoices} from '@/core/records/payment';
import type {PolicyFacts} from '@/core/records/policy';
import type {
  IssuedItem,
  IssuedQuotation,
  QuotationRequest,
  SavedQuotation,
  SaveQuotationRequest,
} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import {
  setObjectCampaign,
  setObjectHealth,
  setObjectHome,
  setObjectKey,
  setObjectPA,
  setObjectPRB,
} from './quotationPayloads';

/** The endpoints, request bodies and routes for selling a line of business. */
interface Line {
  /** The endpoint that returns the plans with their prices. */
  price?: url.Path<readonly NonMotorPlan[], PolicyFacts>;
  /** The endpoint that issues a quotation with its PDF. */
  quo?: url.Path<IssuedQuotation, QuotationRequest>;
  /** The endpoint that returns the option lists of the price search. */
  defaults?: url.Path<SearchLists>;
  /** The endpoint that saves a quotation. */
  saveQuo?: url.Path<SavedQuotation, SaveQuotationRequest>;
  /** Creates the request body for `saveQuo`. */
  body?: (item: IssuedItem) => SaveQuotationRequest;
  /** The endpoint that saves a manually entered non-motor quotation, or the quotation for a non-motor renewal. */
  saveKeyed?: url.Path<SavedQuotation, SaveQuotationRequest>;
  /** The routes to open after saving a quotation: `pay` for a single plan, `choose` for several. */
  next?: readonly [pay: RouteName, choose: RouteName];
  detail?: (quotation: string, type: string) => url.Path<PaymentDetail>;
  pay?: url.Path<unknown, SentChoices>;
  submit?: url.Path<unknown, SubmittedAnswers>;
  companies?: url.Path<readonly LifeInsurer[]>;
}

const motor = {detail: url.GET_DETAIL_PLAN};
const keyed: Line = {...motor, saveQuo: url.SAVE_PLAN_KEY, body: setObjectKey};
const compared: Line = {...motor, saveQuo: url.SAVE_PLAN_AUTO, next: ['Payment', 'DetailWait']};
const prb: Line = {...compared, body: setObjectPRB};

const nonMotor: Line = {
  saveKeyed: url.SAVE_PLAN_KEY_NON,
  pay: url.SAVE_PAYMENT_TRAN_NON,
  submit: url.SAVE_TASK_NONMOTOR_FINAL,
};
const sold: Line = {...nonMotor, next: ['PaymentNon', 'DetailWaitNon']};

/** The flow codes of motor insurance other than "AUTO", such as "KEY" for manually entered quotations. */
type MotorStage = 'KEY' | 'CODE' | 'NEW' | 'PRB' | 'PRB_KEY' | 'CAR';

const lines: Record<string, Line> = {
  KEY: keyed,
  CODE: keyed,
  NEW: keyed,
  AUTO: {...compared, body: setObjectCampaign},
  PRB: prb,
  PRB_KEY: prb,
  CAR: motor,
  HOME: {
    ...sold,
    price: url.GET_PRICE_HOME,
    quo: url.GENERATE_QUO_HOME,
    defaults: url.GET_DEFAULT_HOME,
    saveQuo: url.SAVE_PLAN_HOME,
    body: setObjectHome,
    detail: url.GET_DETAIL_PLAN_HOME,
  },
  PA: {
    ...sold,
    price: url.GET_PRICE_PA,
    quo: url.GENERATE_QUO_PA,
    defaults: url.GET_DEFAULT_PA,
    saveQuo: url.SAVE_PLAN_PA,
    body: setObjectPA,
    detail: url.GET_DETAIL_PLAN_PA,
  },
  HEALTH: {
    ...sold,
    price: url.GET_PRICE_HEALTH,
    quo: url.GENERATE_QUO_HEALTH,
    defaults: url.GET_DEFAULT_HEALTH,
    saveQuo: url.SAVE_PLAN_HEALTH,
    body: setObjectHealth,
    detail: url.GET_DETAIL_PLAN_HEALTH,
  },
  TRANS: {
    ...sold,
    price: url.GET_PRICE_TRANS,
    quo: url.GENERATE_QUO_TRANS,
    saveQuo: url.SAVE_PLAN_TRANS,
    body: setObjectHealth,
    detail: url.GET_DETAIL_PLAN_TRANS,
  },
  TRAVEL: {
    ...sold,
    price: url.GET_PRICE_TRAVEL,
    quo: url.GENERATE_QUO_TRAVEL,
    defaults: url.GET_DEFAULT_TRAVEL,
    saveQuo: url.SAVE_PLAN_TRAVEL,
    body: setObjectHealth,
    detail: url.GET_DETAIL_PLAN_TRAVEL,
  },
  MISCELL: {
    ...sold,
    price: url.GET_PRICE_MISCELL,
    quo: url.GENERATE_QUO_MISCELL,
    defaults: url.GET_DEFAULT_MISCELL,
    saveQuo: url.SAVE_PLAN_MISCELL,
    body: setObjectHealth,
    detail: url.GET_DETAIL_PLAN_MISCELL,
  },
  GROUP: {...sold, detail: url.GET_DETAIL_PLAN_GROUP},
  DISEASE: {...nonMotor, detail: url.GET_DETAIL_PLAN_DISEASE},
  RISK: {...nonMotor, detail: url.GET_DETAIL_PLAN_RISK},
  LIFE: {
    detail: url.GET_DETAIL_PLAN_LIFE,
    pay: url.SAVE_TRAN_LIFE,
    submit: url.SAVE_TASK_LIFE_FINAL,
    companies: url.GET_LIFE_COMPANIES_KEY,
  },
  // The COVID screen calls its endpoints directly.
  COVID: {},
} satisfies Record<Flow | MotorStage, Line>;

const getLine = (flow: string): Line => (Object.hasOwn(lines, flow) ? lines[flow] : {});

/** Returns the endpoint that saves a quotation, or an empty string if the line of business has none. */
export const getUrlQuo = (flow: string): url.Path<SavedQuotation, SaveQuotationRequest> => getLine(flow).saveQuo ?? '';
/** Returns the endpoint that saves a manually entered non-motor quotation, or an empty string if there is none. */
export const getUrlQuoKeyNon = (flow: string): url.Path<SavedQuotation, SaveQuotationRequest> =>
  getLine(flow).saveKeyed ?? '';
export const getObjectQuo = (flow: string, item: IssuedItem): SaveQuotationRequest => getLine(flow).body?.(item) ?? {};

/** Returns the route to open after a quotation has been saved, or `undefined` if the line of business has none. */
export function getRouteQUO(flow: string, item: OpenRecord, isMember = false): RouteName | undefined {
  const line = getLine(flow);
  if (line === keyed) {
    // If compulsory and voluntary cover are from different insurers, opens the waiting list instead of the payment.
    if (item.company_prb && item.company_prb !== item.company) return 'Wait';
    return isMember ? 'PaymentMem' : 'Payment';
  }
  const [pay, choose] = line.next ?? [];
  return item.no?.length === 1 ? pay : choose;
}

/** The endpoints of a line of business, keyed by their purpose. */
interface Endpoints {
  price: Line['price'];
  quo: Line['quo'];
  payment: url.Path<PaymentDetail> | undefined;
  save: Line['pay'];
  final: url.Path<unknown, SubmittedAnswers>;
  company: url.Path<readonly (CampaignInsurer | LifeInsurer)[]>;
  defaultNon: Line['defaults'];
}

export type ServicePurpose = keyof Endpoints;

const endpointGetters: {
  [Purpose in ServicePurpose]: (line: Line, quotation: string, typeInsure: string) => Endpoints[Purpose];
} = {
  price: ({price}) => price,
  quo: ({quo}) => quo,
  payment: ({detail}, quotation, typeInsure) => detail?.(quotation, typeInsure),
  save: ({pay}) => pay,
  final: ({submit}) => submit ?? url.SAVE_TASK_FINAL,
  company: ({companies}) => companies ?? url.GET_COMPANY_ALL('campaign'),
  defaultNon: ({defaults}) => defaults,
};

/** Returns the endpoint for a purpose, or `undefined` if the line of business has none. */
export const getServiceURL = <Purpose extends ServicePurpose>(
  purpose: Purpose,
  flow: string,
  quotation = '',
  typeInsure?: string | null,
): Endpoints[Purpose] => endpointGetters[purpose](getLine(flow), quotation, typeInsure ?? '');
