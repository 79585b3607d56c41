/*
 * Renders a component twice and calls the function that its first effect stored, once after each
 * draw.
 */
import {render} from '@testing-library/react-native';
import {observer} from 'mobx-react-lite';
import {type ComponentType, type FunctionComponent, memo, useEffect} from 'react';
import {useLatest} from './useLatest';

type Counted = FunctionComponent<{count: number}>;

test.each<[string, (component: Counted) => ComponentType<{count: number}>]>([
  ['a plain component', (component) => component],
  ['memo', memo],
  ['observer', observer],
])('an effect of the first draw does what the latest one says, in %s', (_, wrap) => {
  let timer = () => {};
  const told: number[] = [];
  const Screen = wrap(({count}: {count: number}) => {
    const tell = useLatest(() => told.push(count));
    // With no dependencies, the effect runs only once, so `timer` stays the first draw's `tell`. A
    // plain closure would give [1, 1] here.
    useEffect(() => {
      timer = tell;
    }, []);
    return null;
  });
  const {rerender} = render(<Screen count={1} />);
  timer();
  rerender(<Screen count={2} />);
  timer();
  expect(told).toEqual([1, 2]);
});
