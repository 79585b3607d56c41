import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {Register} from '../account/Register';
import {LeaveGuard} from './LeaveGuard';

const under = (Screen: ComponentType) => () => (
  <LeaveGuard>
    <Screen />
  </LeaveGuard>
);
const NAME = 'ชื่อ-นามสกุล';
const LOSS = 'ข้อมูลที่กรอกไว้จะหายไปทั้งหมด';

const open = async (answers = {}) => {
  const app = await openScreen(under(Register), {name: 'Register', answers});
  return {...app, isAsked: () => screen.queryByText(LOSS) !== null};
};

test('goes back without confirmation if the form is empty', async () => {
  const app = await open();
  await app.type(NAME, 'มานี');
  await app.type(NAME, '');
  app.pressBack();
  expect([app.moves, app.isAsked()]).toEqual([[['goBack']], false]);
});

test('asks the user before closing a form with typed text', async () => {
  const app = await open();
  await app.type(NAME, 'มานี');
  app.pressBack();
  app.pressBack();
  await app.press('กรอกต่อ');
  expect([app.moves, app.isAsked()]).toEqual([[], false]);
  expect(screen.getByLabelText(NAME).props.value).toBe('มานี');

  app.pressBack();
  await app.settle();
  expect(screen.getAllByText(LOSS)).toHaveLength(1);
  await app.press('ออกจากหน้านี้');
  expect([app.moves, app.isAsked()]).toEqual([[['goBack']], false]);
});

test('closes the form only after the user has closed a notification on top of it', async () => {
  const app = await open();
  await app.type(NAME, 'มานี');
  app.pressBack();
  await app.settle();
  const leaving = app.press('ออกจากหน้านี้');
  const covering = app.cover();
  await Promise.all([leaving, covering]);
  expect(app.moves).toEqual([]);
  app.comeBack();
  await app.settle();
  expect(app.moves).toEqual([['goBack']]);
});
