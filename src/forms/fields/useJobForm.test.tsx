import {NavigationContext} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import {collectBegunJobs, getOrCreateBegunJob} from '@/core/session/begunJob';
import {usePageCloseWarning} from '@/platform/usePageEnd';
import {markOpenFormsSent, useJobForm} from './useJobForm';

jest.mock('@/platform/usePageEnd');

/** Opens the form of the first step of a job. `cover` simulates that another screen opens on top of it. */
function open() {
  const covered: (() => void)[] = [];
  const navigation = {addListener: (_: 'blur', listener: () => void) => covered.push(listener) && (() => {})};
  const form = renderHook(() => useJobForm(1, 'Q1', () => ({name: 'มานี', engine: '', plate: ''}), {}), {
    wrapper: ({children}) => <NavigationContext value={navigation as never}>{children}</NavigationContext>,
  });
  const type = (answers: object) => act(() => form.result.current.set(answers));
  return {...form, type, cover: () => covered.forEach((leave) => void leave())};
}

test('a second instance of a form continues with the answers of the first', () => {
  const lower = open();
  lower.type({engine: 'EN1'});
  lower.cover();
  const upper = open();
  expect(upper.result.current.values).toMatchObject({name: 'มานี', engine: 'EN1'});
  upper.type({plate: 'กก1'});
  // The answers that are persisted while both forms are open, as the OS may end the app.
  expect(Object.fromEntries(collectBegunJobs()).Q1.forms[1]).toEqual({engine: 'EN1', plate: 'กก1'});
  upper.type({engine: 'EN2'});
  upper.unmount();
  lower.unmount();
  expect(getOrCreateBegunJob('Q1').forms[1]).toEqual({engine: 'EN2', plate: 'กก1'});
});

test('a late response does not discard newer answers', () => {
  const leave = (engine: string) => {
    const {result, type, unmount} = open();
    type({engine});
    unmount();
    return () => result.current.markSavedAs(result.current.getLatest());
  };
  const answers = ['EN3', 'EN4'].map(leave);
  answers[0]();
  expect(getOrCreateBegunJob('Q1').forms[1]).toMatchObject({engine: 'EN4'});
  answers[1]();
  expect(getOrCreateBegunJob('Q1').forms[1]).toBeUndefined();
});

test('warns the user that closing the page loses unsent answers', () => {
  const visit = (act: (form: ReturnType<typeof open>) => void) => {
    const form = open();
    act(form);
    const isLost = jest.mocked(usePageCloseWarning).mock.lastCall?.[0]();
    form.unmount();
    return isLost;
  };
  const fill = ({type}: ReturnType<typeof open>) => type({plate: 'กก2'});
  const look = () => {};
  // Answers that the screen fills in itself don't count as typed.
  expect([fill, look].map(visit)).toEqual([false, false]);
  const type = ({result}: ReturnType<typeof open>, engine: string) =>
    act(() => result.current.field.onChangeText?.('engine', engine, {}));
  const takeBack = (form: ReturnType<typeof open>) => {
    type(form, 'EN0');
    // Simulates leaving the browser page, which collects the answers of the open forms.
    collectBegunJobs();
    type(form, '');
  };
  expect([takeBack, look].map(visit)).toEqual([false, false]);
  const typed = visit((form) => type(form, 'EN5'));
  expect([typed, visit(look), visit(fill), visit(look)]).toEqual([true, true, true, true]);
  expect([visit(() => markOpenFormsSent('Q1')), visit(look)]).toEqual([false, false]);
  // The answer is kept for a user who goes back to correct it.
  expect(getOrCreateBegunJob('Q1').forms[1]).toMatchObject({engine: 'EN5'});
});
