/*
 * Pins down the pure rules of the home screen with tables of inputs and expected results: which
 * links open a route, when a profile lacks data, and which push messages count as broadcasts.
 */
import {findBroadcast, findLinkedRoute, needsAgentData} from './homeRules';

// The scheme is ignored, but the rest must equal a key of `LINKS` exactly, so `carInsurance/1`
// fails. `constructor` guards against matching properties inherited from `Object.prototype`.
test.each([
  ['kuvfield://chatRoom', 'ChatRoom'],
  ['any://carInsurance', 'CarIns'],
  ['kuvfield://carInsurance/1', undefined],
  ['kuvfield://constructor', undefined],
  [null, undefined],
])('the link %j opens the route %j', (address, routeName) => expect(findLinkedRoute(address)?.[0]).toBe(routeName));

test.each([
  [{province_cur: 'เชียงใหม่', signature: 's.png'}, false],
  [{province_cur: ''}, true],
  [{province_cur: 'เชียงใหม่', need_form_agent: true, signature: ''}, true],
  [{province_cur: 'กรุงเทพมหานคร', need_khet: true, area_cur: ''}, true],
  [{province_cur: 'กรุงเทพมหานคร', need_khet: true, area_cur: 'บางรัก'}, false],
])('the profile %j lacks required data: %s', (user, asked) => expect(needsAgentData(user as never)).toBe(asked));

test('treats a push message as a broadcast unless it has a header or is the latest notification', () => {
  const params = {item: {title: 'ก', body: 'ข'}, header: ''};
  // `toBe` requires the same object, not a copy, as the hook that shows broadcasts recognises a
  // repeat by identity.
  expect(findBroadcast(params, {})).toBe(params.item);
  expect(findBroadcast(params, {title: 'ก', description: 'ข'})).toBeUndefined();
  expect(findBroadcast({...params, header: 'ประกาศ'}, {})).toBeUndefined();
  expect(findBroadcast({}, {})).toBeUndefined();
});
