import {screens} from '@/screens';
import {notBuilt} from './notBuilt';
import {stacks} from './routes';

test('every route has its screen or is still to come, and every screen has its route', () => {
  const routes = new Set(Object.values(stacks).flatMap((stack) => stack.map(({name}) => name)));
  expect([...Object.keys(screens), ...notBuilt].sort()).toEqual([...routes].sort());
});
