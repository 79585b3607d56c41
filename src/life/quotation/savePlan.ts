import {withFallbackMessage} from '@/core/lib/life/lifeSale';
import {SAVE_PLAN_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeQuotationItem} from '@/core/records/life';

/** Puts the plan of an issued quotation on the waiting list. Sent again, it stays one entry. */
export const savePlan = ({SaveOBJ}: LifeQuotationItem) => POST(SAVE_PLAN_LIFE, SaveOBJ).then(withFallbackMessage);
