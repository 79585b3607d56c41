import {firstRoute, signedInFields} from './profile';

test('determines the first screen by consent and account type', () => {
  expect(firstRoute({pdpa1: 'yes', pdpa2: 'no', type_agent: 'shared'})).toBe('Policy');
  expect(firstRoute({pdpa2: 'yes', type_agent: 'shared'})).toBe('TeamDrawer');
  expect(firstRoute({pdpa1: 'yes', pdpa2: 'yes', type_agent: 'buy'})).toBe('MainDrawer');
});

test('overrides the stored session record with the profile', () => {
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
