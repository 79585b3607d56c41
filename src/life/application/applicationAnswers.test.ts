import {applicationChange} from './applicationAnswers';

test.each<[string, string, false | object | undefined]>([
  ['annual_income', '1200000', undefined],
  ['payer_annual_income', 'มาก', false],
  ['other_annual_income', 'ไม่แน่นอน', undefined],
  ['idcard', '11a', false],
  ['payer_exp_year', '25x', false],
  ['work_zipcode', '1-2', false],
  ['inherit_percent', '150', {inherit_percent: '100'}],
  ['inherit_percent', '100', undefined],
  ['inherit_percent', '5%', false],
  ['father_name', 'สมชาย 2', undefined],
  ['email', '', undefined],
  ['sex', 'หญิง', false],
])('typing %s "%s"', (ref, value, change) => {
  expect(applicationChange({ref, value, field: {}}, {}, [])).toEqual(change);
});
