import {amountsAfter, byCard, card, changeOf, instalments} from '@test/motorSale';
import {calculateMotorForAgent} from './calculateMotorForAgent';
import {calculateMotorForMember} from './calculateMotorForMember';
import {calculateNonMotorForAgent} from './calculateNonMotorForAgent';
import {calculateNonMotorForMember} from './calculateNonMotorForMember';

const sellers = [{}, {rank_type: '0'}, {percent: 7}, {percent: '2'}, {percent: null, per_install: null, amount: 'ไม่มี'}];
const officer = {gpf_info: {is_go: 1, com_kuv: 12, com_ins: 2}};
const cars = [{}, {detail: 'B'}, {detail: 'T', type_pay_campaign: 8}, {data_type_installment: null}, officer];
const lines = ['HOME', 'HEALTH'].flatMap((flow) => [
  {flow, amount_inc: 10_743},
  {flow, amount_inc: '5,999'},
]);
const ways = [{}, card, {type_pay: 1}, instalments(6), instalments(10), byCard(8), byCard(11)];
const others = [{}, {chanel_trans: 'EMS', discount: '400'}, {coupon_addon: '1,200', chanel_trans: undefined}];

test.each([
  ['an agent with motor insurance', calculateMotorForAgent, cars],
  ['a member with motor insurance', calculateMotorForMember, cars],
  ['an agent with non-motor insurance', calculateNonMotorForAgent, lines],
  ['a member with non-motor insurance', calculateNonMotorForMember, lines],
])('for %s, a second calculation returns the same amounts', (_, calPayment, sales) => {
  for (const seller of sellers)
    for (const sale of sales)
      for (const way of ways)
        for (const other of others) {
          const values = {...seller, ...sale, ...way, ...other};
          const {patch} = amountsAfter(changeOf(values, 'type_pay'), calPayment);
          expect(Object.values(patch).filter((value) => /NaN|undefined/.test(String(value)))).toEqual([]);
          const again = amountsAfter(changeOf({...values, ...patch}), calPayment);
          expect(again.warnings).toEqual([]);
          expect(patch).toMatchObject(again.patch);
        }
});
