import {screens} from '@/screens';
import {stacks} from './routes';

test('every route has its screen, and every screen has its route', () => {
  const routes = new Set(Object.values(stacks).flatMap((stack) => stack.map(({name}) => name)));
  expect(Object.keys(screens).sort()).toEqual([...routes].sort());
});
