import {constantTables, within} from '@test/constantTables';
import {stacks} from './routes';

test('every route in the built-in menus exists', () => {
  const routes = new Set([
    'Line',
    ...Object.keys(stacks),
    ...Object.values(stacks).flatMap((stack) => stack.map(({name}) => name)),
  ]);
  const named = constantTables()
    .flatMap(([, table]) => [...within(table)] as {routeName?: string; route_to?: string}[])
    .flatMap(({routeName, route_to}) => [routeName, route_to])
    .filter((name) => name !== undefined);
  expect(named.length).toBeGreaterThan(0);
  expect(named.filter((name) => !routes.has(name))).toEqual([]);
});
