import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {contactPage} from '@/core/lib/account/salesContact';
import {GET} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';
import {ModalListContact, type ModalListContactHandle} from './ModalListContact';

jest.mock('@/core/net/request', () => ({GET: jest.fn()}));
jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));

const staff = {
  non_tel: [
    {tel: '0891000001', name: 'ชีวิต'},
    {tel: '022', name: 'อุบัติเหตุ'},
  ],
  non_line: [
    {line: 'https://line/1', line_name: 'ทีม 1'},
    {line: 'https://line/2', line_name: 'ทีม 2'},
  ],
};
/** Label of the button for the broker's contact page. */
const BROKER = 'LINE ติดต่อเจ้าหน้าที่คูฟ';
const links = () => screen.getAllByRole('link').map(({props}) => props.accessibilityLabel);

test("lists the staff contacts even if the details of the user's salesperson fail to load", async () => {
  sessionStore.set({kuv_sale: 'KV2'});
  const ref = createRef<ModalListContactHandle>();
  render(<ModalListContact ref={ref} />);
  const open = (contacts: object = staff) => act(async () => ref.current?.openModal(contacts));

  jest.mocked(GET).mockRejectedValueOnce({success: false, message: 'NETWORK_ERROR'});
  await open();
  expect(links()).toEqual([BROKER, 'โทร 089-100-0001 ชีวิต', 'โทร 022 อุบัติเหตุ', 'LINE ทีม 1']);
  fireEvent.press(screen.getByRole('link', {name: BROKER}));
  fireEvent.press(screen.getByRole('link', {name: 'โทร 089-100-0001 ชีวิต'}));
  expect(jest.mocked(openLink).mock.calls).toEqual([[contactPage], ['tel:0891000001']]);

  const contacts = [{mem: 'KV1'}, {mem: 'KV2', tel: '0812345678', line_ac: 'https://line/KV2'}];
  jest.mocked(GET).mockResolvedValueOnce({success: true, result: contacts, message: ''});
  await open();
  fireEvent.press(screen.getByRole('link', {name: 'LINE @KV2'}));
  fireEvent.press(screen.getByRole('link', {name: 'โทร 081-234-5678'}));
  expect(jest.mocked(openLink).mock.calls.slice(2)).toEqual([['https://line/KV2'], ['tel:0812345678']]);

  // If the user's salesperson isn't in the list any more, the broker's contact page replaces them.
  jest.mocked(GET).mockResolvedValueOnce({success: true, result: [], message: ''});
  await open({non_tel: null, non_line: null});
  expect(links()).toEqual([BROKER]);
  fireEvent.press(screen.getByRole('link', {name: BROKER}));
  expect(openLink).toHaveBeenLastCalledWith(contactPage);
});
