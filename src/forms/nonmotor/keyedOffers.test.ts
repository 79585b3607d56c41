import {getOBJNonMotor} from './keyedOffers';

test('sends only the known fields of a manually entered quotation', () => {
  const {obj, URL} = getOBJNonMotor('RISK', {
    company: 'ก',
    secret: 1,
    province: {province: 'กรุงเทพ', secret: 1},
    waranty: undefined,
    title: 'นาย',
  });
  expect(JSON.stringify(obj)).toBe('{"title":"นาย","company":"ก","province":{"province":"กรุงเทพ"}}');
  expect(URL).toBe('/quotation/generate_pdf_risk_key');
  expect(getOBJNonMotor('COVID', {title: 'นาย'})).toEqual({obj: {}, URL: ''});
});
