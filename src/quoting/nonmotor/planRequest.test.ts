/*
 * Follows one home plan from the comparison through the request body to the item for the screen,
 * where the address is added from `values`.
 */
import {nonMotorQuotationBody, nonMotorQuotationItem} from './planRequest';

const home = {province: 'น่าน', amphoe: 'เวียงสา', district: 'ขึ่ง', zipcode: '55110'};

test('adds the address of a home to the quotation', () => {
  const items = {type: 'บ้าน', assured_insurance_capital1: 1, ...home};
  const header = 'ประกันอัคคีภัย บ้านและทรัพย์สิน';
  const comparison = {flow: 'HOME' as const, header, items, values: {name: 'มานี', ...home}};
  const data = {no: '7', tunprakun: 100, amount_inc: 20.5, coverage_id: 'C1', plan: 'P1'};
  const request = nonMotorQuotationBody(comparison, [{company_name: 'ก', data}]);
  // The round trip through JSON drops `title`, `lastname` and `tel`, which are `undefined` because
  // `values` has only a name.
  expect(JSON.parse(JSON.stringify(request))).toEqual({
    type: 'บ้าน',
    name: 'มานี',
    flow: 'HOME',
    no: ['7,ก,100,20.5,C1,P1'],
  });
  expect(nonMotorQuotationItem(comparison, request, {url: 'UERG', url_img: '', filename: '', price: 5})).toMatchObject({
    ...home,
    type_insure: 'ประกันบ้าน',
    iconType: header,
    quo_url: 'UERG',
    amount_prb: 5,
  });
});
