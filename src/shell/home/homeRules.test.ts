import {findBroadcast, findLinkedRoute, needsAgentData} from './homeRules';

test.each([
  ['kuvfield://chatRoom', 'ChatRoom'],
  ['any://carInsurance', 'CarIns'],
  ['kuvfield://carInsurance/1', undefined],
  ['kuvfield://constructor', undefined],
  [null, undefined],
])('the link %j opens %j', (address, routeName) => expect(findLinkedRoute(address)?.[0]).toBe(routeName));

test.each([
  [{province_cur: 'เชียงใหม่', signature: 's.png'}, false],
  [{province_cur: ''}, true],
  [{province_cur: 'เชียงใหม่', need_form_agent: true, signature: ''}, true],
  [{province_cur: 'กรุงเทพมหานคร', need_khet: true, area_cur: ''}, true],
  [{province_cur: 'กรุงเทพมหานคร', need_khet: true, area_cur: 'บางรัก'}, false],
])('decides whether the profile %j lacks data of the agent', (user, asked) =>
  expect(needsAgentData(user as never)).toBe(asked),
);

test('finds a broadcast without a header', () => {
  const params = {item: {title: 'ก', body: 'ข'}, header: ''};
  expect(findBroadcast(params, {})).toBe(params.item);
  expect(findBroadcast(params, {title: 'ก', description: 'ข'})).toBeUndefined();
  expect(findBroadcast({...params, header: 'ประกาศ'}, {})).toBeUndefined();
  expect(findBroadcast({}, {})).toBeUndefined();
});
