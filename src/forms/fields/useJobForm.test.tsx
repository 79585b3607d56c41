import {NavigationContext} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import {begunJob, begunJobs} from '@/core/session/begunJob';
import {useJobForm} from './useJobForm';

/** Opens the first form of one job, and gives the way to cover it by another screen. */
function open() {
  const covered: (() => void)[] = [];
  const navigation = {addListener: (_: 'blur', listener: () => void) => covered.push(listener) && (() => {})};
  const form = renderHook(() => useJobForm(1, 'Q1', () => ({name: 'มานี', engine: '', plate: ''}), {}), {
    wrapper: ({children}) => <NavigationContext value={navigation as never}>{children}</NavigationContext>,
  });
  const type = (answers: object) => act(() => form.result.current.set(answers));
  return {...form, type, cover: () => covered.forEach((leave) => void leave())};
}

test('what is typed in a second copy of a form goes on from the first, and outlasts it', () => {
  const lower = open();
  lower.type({engine: 'EN1'});
  lower.cover();
  const upper = open();
  expect(upper.result.current.values).toMatchObject({name: 'มานี', engine: 'EN1'});
  upper.type({plate: 'กก1'});
  // The system may end the app while both are open.
  expect(Object.fromEntries(begunJobs()).Q1.forms[1]).toEqual({engine: 'EN1', plate: 'กก1'});
  upper.type({engine: 'EN2'});
  upper.unmount();
  lower.unmount();
  expect(begunJob('Q1').forms[1]).toEqual({engine: 'EN2', plate: 'กก1'});
});

test('what is typed on a new visit outlasts the late answer to what was sent before', () => {
  const leave = (engine: string) => {
    const {result, type, unmount} = open();
    type({engine});
    unmount();
    return () => result.current.saved(result.current.newest());
  };
  const answers = ['EN3', 'EN4'].map(leave);
  answers[0]();
  expect(begunJob('Q1').forms[1]).toMatchObject({engine: 'EN4'});
  answers[1]();
  expect(begunJob('Q1').forms[1]).toBeUndefined();
});
