/*
 * Passes msg a failed response and an Error, both carrying an Authorization header, and checks the
 * reported text, where neither header appears.
 */
import {msg} from './monitorReport';

test('an error report contains no access token', () => {
  const now = new Date(2026, 0, 2, 3, 4, 5);
  expect(msg({success: false, message: 'SERVER_ERROR', config: {headers: {Authorization: 'T'}}}, now).login).toBe(
    '\nMOBILE: LOGIN ERROR {"success":false,"message":"SERVER_ERROR"}\nเวลา: 2026-01-02 03:04:05',
  );
  expect(msg(Object.assign(new Error('x'), {config: {headers: {Authorization: 'T'}}}), now).init).toContain(
    'ERROR {}\n',
  );
});
