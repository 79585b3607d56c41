import {findTab} from './findTab';
import {drawerTabs} from './routes';

test.each([
  ['a screen of another tab opens there', 2, 'DetailFollow', {tab: 'HomeTab', isTab: false}],
  ['a screen that the current tab holds stays there', 1, 'DetailFollow', {tab: 'NotificationTab', isTab: false}],
  ['a shared screen opens on the current tab', 2, 'ChatRoom', {tab: 'ProfileTab', isTab: false}],
  ['a tab is shown as it was left', 0, 'ProfileTab', {tab: 'ProfileTab', isTab: true}],
  ['an unknown name leads nowhere', 0, 'Line', undefined],
] as const)('%s', (_, current, routeName, target) => {
  expect(findTab({names: drawerTabs.MainDrawer, current}, routeName)).toEqual(target);
});

test('the team drawer has no home screens', () => {
  const team = {names: drawerTabs.TeamDrawer, current: 0};
  expect(findTab(team, 'Wait')).toBeUndefined();
  expect(findTab(team, 'ReportTax')).toEqual({tab: 'ProfileTab', isTab: false});
});
