/*
 * Serves the form lists for price checks and lets users list, open, delete and follow up their own
 * checks. Requests for a single check go through `findPriceCheck`, which searches only the checks
 * of the signed-in user.
 */
import {
  DELETE_CODE,
  GET_CHECK_PRICE,
  GET_DATA_FORM,
  GET_DETAIL_ORDER,
  GET_OREDER_NUM,
  SEND_MAIL_REPLY,
} from '@/core/net/endpoints';
import {notFound} from '../http/refusal';
import {get, post, type Route, type SignedCall} from '../http/routes';
import {provinces} from '../seed/addresses';
import {brands} from '../seed/cars';
import {companyRows} from '../seed/formLists';
import {motorTypes} from '../seed/motorOptions';
import {options} from '../seed/options';
import {checkRow, receivedInsurerResponses, remindInsurers} from '../world/priceChecks';

const ORDER = {order_run: 'เลขที่ใบคำขอ'};

/**
 * The filtered list is new but holds the same objects as `world.priceChecks`. Deleting relies on
 * this to find the position of a check.
 */
const ownPriceChecks = ({world, user}: SignedCall) =>
  world.priceChecks.filter(({cuscode}) => cuscode === user.profile.cuscode);

function findPriceCheck(call: SignedCall<{order_run?: string}>) {
  // GET requests carry the number in the query and POST requests in the body, so this function can
  // serve both. The query wins if both are present.
  const number = call.query.order_run ?? call.body.order_run;
  const check = ownPriceChecks(call).find(({order_run}) => order_run === number);
  if (!check) throw notFound('ใบคำขอ');
  return check;
}

export const code: Route[] = [
  get(GET_DATA_FORM, ({user}) => ({
    companies: companyRows,
    address: provinces.map((province) => ({province, label: province, value: province})),
    group_sale: options('ทีมกรุงเทพ', ...(user.profile.cuscode === 'KV10001' ? ['ทีมภูมิภาค'] : [])),
    brands: brands.map(({brand, no}) => ({brand, no})),
    type: motorTypes,
  })),
  get(GET_CHECK_PRICE, (call) => ({
    code_tran: ownPriceChecks(call)
      .filter(({flow}) => flow === 'CODE')
      .map(checkRow),
    code_new: ownPriceChecks(call)
      .filter(({flow}) => flow === 'NEW')
      .map(checkRow),
  })),
  get(GET_OREDER_NUM, ({world}) => ({order_num: world.nextOrder()})),
  get(GET_DETAIL_ORDER, (call) => receivedInsurerResponses(findPriceCheck(call)), ORDER),
  get(
    DELETE_CODE,
    (call) => {
      // `findPriceCheck` throws for an unknown number before `splice` runs, so no other check is
      // removed by mistake.
      call.world.priceChecks.splice(call.world.priceChecks.indexOf(findPriceCheck(call)), 1);
      return {};
    },
    ORDER,
  ),
  post(
    SEND_MAIL_REPLY,
    (call) => {
      remindInsurers(findPriceCheck(call));
      return {};
    },
    ORDER,
  ),
];
