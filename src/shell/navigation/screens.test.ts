import {screens} from '@/screens';
import {stacks} from './routes';

test('every route has a screen, and every screen has a route', () => {
  const routes = new Set(Object.values(stacks).flatMap((stack) => stack.map(({name}) => name)));
  expect(Object.keys(screens).sort()).toEqual([...routes].sort());
});
