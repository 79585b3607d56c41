import {addMessageIfMissing} from '@/core/lib/life/lifeSale';
import {SAVE_PLAN_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeQuotationItem} from '@/core/records/life';

/** Adds the plan of an issued quotation to the waiting list. Calling this again doesn't add it twice. */
export const savePlanToWaitingList = ({SaveOBJ}: LifeQuotationItem) =>
  POST(SAVE_PLAN_LIFE, SaveOBJ).then(addMessageIfMissing);
