import {constantTables, within} from '@test/constantTables';
import {icon} from '@/core/theme/icons';

const tables = constantTables();

test('all constant tables are frozen', () => {
  const open = tables.filter(([, table]) => [...within(table)].some((part) => !Object.isFrozen(part)));
  expect(tables.length).toBeGreaterThan(100);
  expect(open.map(([name]) => name)).toEqual([]);
});

test('all icons named in the tables exist', () => {
  const named = tables
    .flatMap(([, table]) => [...within(table)])
    .flatMap((part) => ('icon' in part && typeof part.icon === 'string' ? [part.icon] : []));
  expect(named.length).toBeGreaterThan(0);
  expect(named.filter((name) => !(name in icon))).toEqual([]);
});
