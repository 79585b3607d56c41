import {msg} from './monitorReport';

test("a report contains the server's envelope, but no content of an error object", () => {
  const now = new Date(2026, 0, 2, 3, 4, 5);
  expect(msg({success: false, message: 'SERVER_ERROR', config: {headers: {Authorization: 'T'}}}, now).login).toBe(
    '\nMOBILE: LOGIN ERROR {"success":false,"message":"SERVER_ERROR"}\nเวลา: 2026-01-02 03:04:05',
  );
  expect(msg(Object.assign(new Error('x'), {config: {headers: {Authorization: 'T'}}}), now).init).toContain(
    'ERROR {}\n',
  );
});
