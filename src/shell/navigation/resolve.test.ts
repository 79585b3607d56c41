import {resolve} from './resolve';
import {drawerTabs} from './routes';

const main = {names: drawerTabs.MainDrawer, open: {HomeTab: ['Home', 'Wait', 'Payment']}};

test.each([
  ['a screen of another tab opens there', 2, 'DetailFollow', {tab: 'HomeTab', how: 'open'}],
  ['a screen that the current tab holds stays there', 1, 'DetailFollow', {tab: 'NotificationTab', how: 'open'}],
  ['a shared screen opens on the current tab', 2, 'ChatRoom', {tab: 'ProfileTab', how: 'open'}],
  ['an open screen is returned to', 0, 'Wait', {tab: 'HomeTab', how: 'return'}],
  ['an open screen of another tab is returned to', 1, 'Wait', {tab: 'HomeTab', how: 'return'}],
  ['a tab is shown as it was left', 0, 'ProfileTab', {tab: 'ProfileTab', how: 'show'}],
  ['an unknown name leads nowhere', 0, 'Line', undefined],
] as const)('%s', (_, current, routeName, target) => {
  expect(resolve({...main, current}, routeName)).toEqual(target);
});

test('the team drawer has no home screens', () => {
  const team = {names: drawerTabs.TeamDrawer, current: 0, open: {}};
  expect(resolve(team, 'Wait')).toBeUndefined();
  expect(resolve(team, 'ReportTax')).toEqual({tab: 'ProfileTab', how: 'open'});
});
