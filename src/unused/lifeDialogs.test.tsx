/*
 * Renders the two dialogs and drives them through their refs, as a parent component would. The
 * calls to `openModal` are wrapped in `act` so that the resulting state is rendered before the
 * next query. Controls are found by role and accessible name, so the tests depend on the Thai
 * labels.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import type {ModalHandle} from '@/dialogs/frame/useDialog';
import {FilterModal, ModalLifeCompanyFilter, type ModalLifeCompanyFilterHandle} from './lifeDialogs';

beforeEach(() => jest.useFakeTimers());

test('calls `route` with the arguments of `openModal` when an insurer is selected', () => {
  const ref = createRef<ModalLifeCompanyFilterHandle>();
  const route = jest.fn();
  const company = ['a', 'b', 'c', 'd'].map((name) => ({company_logo: `https://a.b/${name}.png`}));
  render(<ModalLifeCompanyFilter ref={ref} route={route} company={company} />);
  act(() => ref.current?.openModal(7, 'LIFE'));
  const insurers = () => screen.queryAllByRole('button', {name: /^บริษัทที่/});
  expect(insurers()).toHaveLength(0);
  fireEvent.press(screen.getByRole('radio', {name: 'บำนาญ'}));
  // บำนาญ is at index 2 of `filter_life_main`, so `company.slice(0, 3)` leaves three of the four
  // companies.
  expect(insurers()).toHaveLength(3);
  fireEvent.press(insurers()[1]);
  expect(route).toHaveBeenCalledWith(7, 'LIFE');
});

test('resets the selected insurance type to "all" when the dialog is reopened', () => {
  const ref = createRef<ModalHandle>();
  const fnCallback = jest.fn();
  render(<FilterModal ref={ref} fnCallback={fnCallback} />);
  act(() => ref.current?.openModal());
  fireEvent.press(screen.getByRole('radio', {name: 'เดินทาง'}));
  expect(fnCallback).toHaveBeenCalledWith(expect.objectContaining({value: 'ประกันการเดินทาง', active: 1}));
  expect(screen.getByRole('radio', {name: 'เดินทาง'})).toBeChecked();
  // The dialog is opened again without being closed, so the reset has to come from `openModal`
  // itself.
  act(() => ref.current?.openModal());
  expect(screen.getByRole('radio', {name: 'เดินทาง'})).not.toBeChecked();
  expect(screen.getByRole('radio', {name: 'ทั้งหมด'})).toBeChecked();
});
