import * as summary from '@/constants/followup/policySummaries';
import * as head from '@/constants/motor/priceHeaders';
import * as search from '@/constants/nonmotor/searchSummary';
import * as sheet from '@/constants/nonmotor/sheets';
import {toList} from '@/core/forms/given';
import type {ComparedFlow, Flow} from '@/core/records/nonMotor';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import {withValue} from '../text/displayText';

type Rows = readonly DisplayRow[];

interface Schemas {
  /** Rows with a summary of the insurance, shown on cards. */
  Acc: Rows;
  /** Rows with the details of the cover. */
  info: Rows;
  /** Rows with the search criteria of the price comparison. */
  Compare?: Rows;
}

const motor: Schemas = {Acc: summary.form_detail_auto, info: sheet.form_info_null};

const schemas: Record<string, (type?: string) => Schemas> = {
  AUTO: () => motor,
  HOME: () => ({Acc: summary.form_detail_home, info: sheet.form_info_home, Compare: search.acc_home}),
  RISK: () => ({Acc: summary.form_detail_home, info: sheet.form_info_home}),
  PA: () => ({Acc: summary.form_detail_pa, info: sheet.form_info_pa}),
  TRANS: () => ({Acc: summary.form_detail_trans, info: sheet.form_info_trans, Compare: search.acc_trans}),
  TRAVEL: () => ({Acc: summary.form_detail_travel, info: sheet.form_info_travel, Compare: search.acc_travel}),
  HEALTH: (type) => ({
    Acc: type === 'ประกันสุขภาพ' ? summary.form_detail_health : summary.form_detail_disease,
    info: sheet.form_info_health,
    Compare: search.acc_health,
  }),
  DISEASE: () => ({Acc: summary.form_detail_disease, info: sheet.form_null}),
  MISCELL: () => ({Acc: summary.form_detail_group, info: sheet.form_null, Compare: search.acc_miscell}),
  GROUP: () => ({Acc: summary.form_detail_group, info: sheet.form_null}),
  COVID: (type) => ({
    Acc: summary.form_detail_covid,
    info: type === 'ประกันโควิด' ? sheet.form_info_covid : sheet.form_info_vaccine_covid,
  }),
  LIFE: () => ({Acc: summary.form_detail_life, info: sheet.form_info_null}),
} satisfies Record<Flow, (type?: string) => Schemas>;

/**
 * Returns the rows of the given kind for a line of business, or `undefined` if it has none. Unknown flow codes are
 * treated as motor insurance.
 */
export const getNonForm = (flow: string, kind: keyof Schemas | '' = '', type?: string | null): Rows | undefined => {
  const found = Object.hasOwn(schemas, flow) ? schemas[flow](type ?? undefined) : motor;
  return kind ? found[kind] : undefined;
};

/**
 * Returns the rows that display the cover of a non-motor policy. If its line of business has none, returns a row that
 * says where to ask about the cover. Add the text of this row to the policy with `addCoverInquiryNote`.
 */
export function policyCoverRows(flow: string, type?: string): Rows {
  const covers = getNonForm(flow, 'info', type);
  return covers?.length ? covers : sheet.form_info_null;
}

/**
 * Returns the rows with the cover of a plan in a price list, including their values. Plans for miscellaneous insurance
 * already contain these rows (`detail`).
 */
export const planCoverRows = (flow: string, plan: OpenRecord): Rows =>
  flow === 'MISCELL'
    ? toList(plan.detail)
    : // Some insurers send an amount for a cover that others describe in words, so the default format is "money".
      (getNonForm(flow, 'info') ?? []).map((row) => withValue({format: 'money', ...row}, plan));

const priceHeads: Record<string, Rows | undefined> = {
  AUTO: head.arr_haed_car,
  PA: head.arr_haed_pa,
  HOME: head.arr_haed_home,
  TRANS: head.arr_haed_trans,
  HEALTH: head.acc_head_health,
  TRAVEL: head.acc_head_travel,
  MISCELL: undefined,
} satisfies Record<'AUTO' | ComparedFlow, Rows | undefined>;

/** Returns the rows with the key figures above the price of a plan, or `undefined` if the line of business has none. */
export const getAccPrice = (flow: string): Rows | undefined =>
  Object.hasOwn(priceHeads, flow) ? priceHeads[flow] : undefined;
