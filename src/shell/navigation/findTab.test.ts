import {findTab} from './findTab';
import {drawerTabs} from './routes';

test.each([
  ['opens a screen of another tab on that tab', 2, 'DetailFollow', {tab: 'HomeTab', isTab: false}],
  ['opens a screen on the current tab if that tab has it', 1, 'DetailFollow', {tab: 'NotificationTab', isTab: false}],
  ['opens a shared screen on the current tab', 2, 'ChatRoom', {tab: 'ProfileTab', isTab: false}],
  ['returns to a tab as it was left', 0, 'ProfileTab', {tab: 'ProfileTab', isTab: true}],
  ['finds no tab for an unknown name', 0, 'Line', undefined],
] as const)('findTab %s', (_, current, routeName, target) => {
  expect(findTab({names: drawerTabs.MainDrawer, current}, routeName)).toEqual(target);
});

test('finds no tab for a screen that the drawer of referrers lacks', () => {
  const team = {names: drawerTabs.TeamDrawer, current: 0};
  expect(findTab(team, 'Wait')).toBeUndefined();
  expect(findTab(team, 'ReportTax')).toEqual({tab: 'ProfileTab', isTab: false});
});
