/*
 * Provides non-motor sales for tests of `calPayment`, built on the motor fixtures.
 * `nonMotorChange` lays the given values over `homeSale`, and `changeOf` lays the result over the
 * motor sale, so a field that neither sets keeps its motor value.
 */
import type {PaymentKey, PaymentRecord} from '@/core/records/payment';
import type {PaymentChange, QuotedFigures} from '@/payment/amounts/calPayment';
import {changeOf, quotedFigures} from './motorSale';

/** Home insurance for 10,743 baht. The commission is 12 % of 10,000, that is 1,200. */
export const homeSale: PaymentRecord = {
  quo_num: 'Q1',
  flow: 'HOME',
  company: 'ทดสอบประกันภัย',
  rank_type: '2',
  type_work: 'งานใหม่',
  amount: '10,000.00',
  percent: '12',
  amount_inc: '10,743.00',
  amount_inc_prb: '10,743.00',
  installment: 1,
};
/**
 * Without compulsory cover, its commission of 60 has to go, too.
 */
const figures: QuotedFigures = {...quotedFigures, loaded_com_prb: 0};

export const healthSalePatch = (percent: number, overrides: Partial<PaymentRecord> = {}): Partial<PaymentRecord> => ({
  flow: 'HEALTH',
  percent,
  ...overrides,
});

/** Like `changeOf`, but for the non-motor sale `homeSale`. */
export const nonMotorChange = (
  values: Partial<PaymentRecord>,
  key?: PaymentKey,
  overrides: Partial<PaymentChange> = {},
) => changeOf({prb_before_vat: 0, ...homeSale, ...values}, key, {quotedFigures: figures, ...overrides});
