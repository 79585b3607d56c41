import type {Route} from '../http/routes';
import {auth} from './auth';
import {car} from './car';
import {code} from './code';
import {company} from './company';
import {coupon} from './coupon';
import {covid} from './covid';
import {defaults} from './default';
import {documents} from './documents';
import {form} from './form';
import {installment} from './installment';
import {life} from './life/all';
import {luckywheel} from './luckywheel';
import {news} from './news';
import {nonmotor} from './nonmotor';
import {notification} from './notification';
import {payment} from './payment';
import {pricelist} from './pricelist';
import {profile} from './profile';
import {quotation} from './quotation';
import {rankChanges} from './rank/changes';
import {dashboards} from './rank/dashboards';
import {feeLists} from './rank/fees';
import {memberLists} from './rank/members';
import {rankings} from './rank/rankings';
import {accumulatedSales} from './rank/sales';
import {commissionReports} from './report/commissions';
import {renewals} from './report/renewals';
import {salesReports} from './report/sales';
import {payable} from './system/payable';
import {submission} from './system/submission';
import {tracking} from './system/tracking';
import {waiting} from './system/waiting';

/** All endpoints of the main API that the stand-in implements. */
export const api: Route[] = [
  ...auth,
  ...profile,
  ...defaults,
  ...notification,
  ...news,
  ...documents,
  ...company,
  ...code,
  ...coupon,
  ...car,
  ...pricelist,
  ...nonmotor,
  ...life,
  ...covid,
  ...quotation,
  ...waiting,
  ...payable,
  ...submission,
  ...tracking,
  ...payment,
  ...installment,
  ...form,
  ...luckywheel,
  ...dashboards,
  ...feeLists,
  ...memberLists,
  ...accumulatedSales,
  ...rankings,
  ...rankChanges,
  ...commissionReports,
  ...renewals,
  ...salesReports,
];
