/*
 * Runs an accident search from start to finish. The answers arrive as navigation parameters, so a
 * single press is enough to search. The stubbed price list must then reach the comparison beside
 * the line's `flow` and header and the person's details.
 */
import {openScreen} from '@test/openScreen';
import PriceSearch from './PriceSearch';

test('opens the comparison with the plans that the search has found', async () => {
  const person = {personal: '1', type_personal: 'ผู้ใหญ่', carreer: 'ครู', med: 'yes', hap: 'no', funeral_fee: 'no'};
  const born = {birth_day: '01', birth_month: '05', birth_year: '2530'};
  const app = await openScreen(PriceSearch, {
    params: {...person, ...born, tunprakun: 100_000},
    answers: {'/default/pa': {}, '/nonmotor/get_price_pa': [{company_name: 'A'}]},
  });
  await app.press('ตกลง');
  const found = {pricelists_params: [{company_name: 'A'}], search: true, items: expect.objectContaining(person)};
  const line = {flow: 'PA', header: 'ประกันอุบัติเหตุส่วนบุคคล'};
  expect(app.moves).toEqual([['route', 'CompareNonMotor', expect.objectContaining({...line, ...found})]]);
});
