/*
 * Checks how a user profile becomes session state: which screen opens first, and how the stored
 * record, profile and chat responses merge into one set of fields.
 */
import {firstRoute, signedInFields} from './profile';

test('opens the consent screen if consent was refused, otherwise the home screen for the account type', () => {
  expect(firstRoute({pdpa1: 'yes', pdpa2: 'no', type_agent: 'shared'})).toBe('Policy');
  expect(firstRoute({pdpa2: 'yes', type_agent: 'shared'})).toBe('TeamDrawer');
  expect(firstRoute({pdpa1: 'yes', pdpa2: 'yes', type_agent: 'buy'})).toBe('MainDrawer');
});

test('values of the profile override those of the stored session record', () => {
  const fields = signedInFields(
    {access_token: 'T', tel: 'old'},
    {
      cuscode: 'kvx1',
      tel: 'new',
      level: 'Gold',
      type_agent: 'sell',
      isKVX: '0',
      need_form_agent: '0',
      address: '1',
      city: 'B',
      province_cur: 'กรุงเทพมหานคร',
    },
    [
      {success: true, result: [], message: ''},
      {success: false, result: {totalUnreadCount: 4}, message: ''},
    ],
  );
  // 'Gold' isn't among the lowercase levels, so `agent_class` is false even for 'sell'. The count
  // 4 is dropped because its response has `success: false`. The absent province and postcode leave
  // two spaces after 'B'.
  expect(fields).toMatchObject({
    access_token: 'T',
    tel: 'new',
    isTele: false,
    isKVX: false,
    need_form_agent: false,
    agent_class: false,
    showChat: false,
    unread: 0,
    need_khet: true,
    address: '1  B  ',
  });
});
