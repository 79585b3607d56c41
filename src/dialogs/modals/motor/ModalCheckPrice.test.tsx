/*
 * Opens one rendered dialog twice, first without and then with options, and checks the visible
 * texts and the navigation after each. The salesperson lookup and `route` are mocked, so nothing
 * is fetched and no screen changes.
 */
import {shownOf} from '@test/shownOf';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {getLineGroup} from '@/core/lib/account/salesContact';
import {route} from '@/core/navigation/navigate';
import {ModalCheckPrice, type ModalCheckPriceHandle} from './ModalCheckPrice';

jest.mock('@/core/lib/account/salesContact', () => ({getLineGroup: jest.fn()}));
jest.mock('@/core/navigation/navigate', () => ({route: jest.fn()}));

test('refers the user to the salesperson for a price, unless a screen of the app can calculate it', async () => {
  // The expected texts below are the formatted forms: the phone number gets dashes and the member
  // code an "@".
  jest.mocked(getLineGroup).mockResolvedValue({tel: '0891234567', mem: 'KVS1', line_ac: 'https://line.example/1'});
  const dialog = createRef<ModalCheckPriceHandle>();
  render(<ModalCheckPrice ref={dialog} />);
  // The async `act` lets the mocked promise resolve, so the contact is on screen before the check.
  await act(async () => dialog.current?.openModal());
  expect(shownOf('089-123-4567', '@KVS1')).toEqual(['089-123-4567', '@KVS1']);
  fireEvent.press(screen.getByText('เช็คเบี้ยงานใหม่'));

  const params = {flow: 'AUTO'};
  await act(async () =>
    dialog.current?.openModal({title: 'SIAMA', btn_title: 'ออโต้', route_auto: 'AutoScene', params}),
  );
  expect(shownOf('SIAMA', '@KVS1')).toEqual(['SIAMA']);
  fireEvent.press(screen.getByText('ออโต้'));
  // The first press used the default target without parameters, the second one the given options.
  expect(jest.mocked(route).mock.calls).toEqual([
    ['CodeNew', undefined],
    ['AutoScene', params],
  ]);
});
