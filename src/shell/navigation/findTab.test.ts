import {findTab} from './findTab';
import {drawerTabs} from './routes';

test.each([
  [
    'returns the tab that has the screen if the current tab lacks the screen',
    2,
    'DetailFollow',
    {tab: 'HomeTab', isTab: false},
  ],
  ['returns the current tab if it has the screen', 1, 'DetailFollow', {tab: 'NotificationTab', isTab: false}],
  ['returns the current tab for a screen that all tabs have', 2, 'ChatRoom', {tab: 'ProfileTab', isTab: false}],
  ['recognises the name of a tab', 0, 'ProfileTab', {tab: 'ProfileTab', isTab: true}],
  ['returns `undefined` for an unknown name', 0, 'Line', undefined],
] as const)('findTab %s', (_, current, routeName, target) => {
  expect(findTab({names: drawerTabs.MainDrawer, current}, routeName)).toEqual(target);
});

test('finds no tab for a screen that the drawer of referrers lacks', () => {
  const team = {names: drawerTabs.TeamDrawer, current: 0};
  expect(findTab(team, 'Wait')).toBeUndefined();
  expect(findTab(team, 'ReportTax')).toEqual({tab: 'ProfileTab', isTab: false});
});
