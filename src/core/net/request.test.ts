/** @jest-environment node */
import {createServer, type IncomingHttpHeaders, type Server} from 'node:http';
import type {AddressInfo} from 'node:net';
import {create} from 'apisauce';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
import {LOGIN} from './endpoints';
import {
  api,
  apiChat,
  apikuv,
  apiupload,
  GET,
  getFailureMessage,
  isResponseLost,
  POST,
  UPLOAD,
  UPLOADOtherAPI,
} from './request';

let server: Server;
/**
 * The last request that reached the server. Each request overwrites it, so read it before sending
 * the next one.
 */
let received: {url?: string; headers: IncomingHttpHeaders; body: string};
/**
 * The reply for the next requests. A test sets it before it sends, as the handler reads it when it
 * answers.
 */
let response: {status: number; body: string};

beforeAll(async () => {
  server = createServer(async (request, reply) => {
    let body = '';
    // Reads the whole body first, so that `received` is complete by the time the client gets its
    // reply.
    for await (const part of request) body += part;
    received = {url: request.url, headers: request.headers, body};
    // Leaves this path unanswered, but only after `received` is set, so that a test can tell that
    // the request has arrived.
    if (request.url === '/base/silent') return;
    reply.writeHead(response.status, {'Content-Type': 'application/json'}).end(response.body);
  }).listen(0);
  // Port 0 lets the system choose a free port, which `server.address()` knows only once the server
  // is listening.
  await new Promise((ready) => server.once('listening', ready));
  // Redirects `apiChat` alone. Tests that use another client have to set its base URL themselves.
  apiChat.setBaseURL(`http://127.0.0.1:${(server.address() as AddressInfo).port}/base`);
});
afterAll(() => server.close());
// Undoes the change of a test that simulates a production build.
afterEach(() => Object.assign(globalThis, {__DEV__: true}));

const refusal = {success: false, message: 'ไม่พบข้อมูล'};
const TOO_LARGE = {success: false, message: expect.stringContaining('ใหญ่เกินไป')};
const PAGE = '<html><h1>Internal Server Error</h1></html>';

test('resolves to the body of a response with status 200, even if `success` is false in the body', async () => {
  response = {status: 200, body: JSON.stringify(refusal)};
  // The path has no leading slash, so this also covers the slash that `transmit` adds.
  await expect(POST('chat/one', {a: 'ก'}, apiChat)).resolves.toEqual(refusal);
  expect(received).toMatchObject({url: '/base/chat/one', body: '{"a":"ก"}'});
});

test.each([
  ['the body of an error response', {status: 500, body: JSON.stringify(refusal)}, refusal],
  ['an error code if there is no body', {status: 503, body: ''}, {success: false, message: 'SERVER_ERROR'}],
  ['an error code if the body is an HTML page', {status: 500, body: PAGE}, {success: false, message: 'SERVER_ERROR'}],
  [
    'an error code if an HTML page has status 200',
    {status: 200, body: PAGE},
    {success: false, message: 'SERVER_ERROR'},
  ],
  ['a message for users if a gateway sends a page with status 413', {status: 413, body: PAGE}, TOO_LARGE],
  [
    'a message for users if a gateway sends JSON with status 413',
    {status: 413, body: '{"message":"Request Too Long"}'},
    TOO_LARGE,
  ],
])('rejects with the HTTP status and %s', async (_, given, failure) => {
  response = given;
  // A page with status 200 has no `problem`, but its body is a string, so `parseEnvelope` returns
  // `undefined` and `findErrorCode` falls back to `SERVER_ERROR`. With status 413, the fixed
  // message replaces even a valid JSON body.
  await expect(GET('/two', apiChat)).rejects.toEqual({...failure, httpStatus: given.status});
});

test.each([
  ['a request to the main API', () => GET('/two'), 'expired'],
  ['an upload to the main API', () => UPLOAD('/two', new FormData()), 'expired'],
  ['a request with the token of an earlier session', () => GET('/two', api, 'old'), null],
  ['a sign-in', () => POST(LOGIN, {email: 'A1', password: 'x', token_noti: 'WEB', device_id: 'D'}), null],
  ['a request to the chat server', () => GET('/two', apiChat), null],
  ['a request to a full URL', () => GET(`${apiChat.getBaseURL()}/two`), null],
])(
  'status 401 ends the session only if the main API rejects the current token (%s)',
  async (_, sendRequest, sessionEnd) => {
    // `needsSession` compares the client objects themselves, so the test redirects the real ones
    // instead of creating its own.
    for (const client of [api, apiupload]) client.setBaseURL(apiChat.getBaseURL());
    // Clears `ended`, which an earlier row may have left at `expired`.
    sessionStore.set({access_token: 'T', ended: null});
    response = {status: 401, body: JSON.stringify(refusal)};
    await expect(sendRequest()).rejects.toMatchObject(refusal);
    expect(sessionStore.ended).toBe(sessionEnd);
  },
);

test('treats an error page of the website as a lost response', async () => {
  apikuv.setBaseURL(apiChat.getBaseURL());
  response = {status: 200, body: 'OK'};
  // `OK` isn't a JSON object, so `send` would reject it. `UPLOADOtherAPI` returns the body as it
  // is.
  await expect(UPLOADOtherAPI('/script.php', new FormData())).resolves.toBe('OK');
  response = {status: 504, body: PAGE};
  const failure = await UPLOADOtherAPI('/script.php', new FormData()).catch((reason: unknown) => reason);
  // The page is replaced by an error code that is a key of `problemMessages`, which is how
  // `isResponseLost` recognizes it.
  expect(isResponseLost(failure)).toBe(true);
});

test('replaces the date 0000-00-00 by an empty string', async () => {
  for (const client of [api, apiupload]) client.setBaseURL(apiChat.getBaseURL());
  const zeroDays = ['0000-00-00', '0000-00-00 00:00:00', '0000-00-00T00:00:00Z', '0000-00-00T00:00:00.000+07:00'];
  // The real date at the end must come back unchanged.
  const days = [...zeroDays, '2026-06-15'];
  response = {status: 200, body: JSON.stringify({success: true, result: [{days}]})};
  for (const request of [GET('/days'), UPLOAD('/days', new FormData())])
    await expect(request).resolves.toMatchObject({result: [{days: ['', '', '', '', '2026-06-15']}]});
});

test('uses HTTPS for files and for the URLs of its own servers, if it connects to the main API by HTTPS', async () => {
  // Pairs of the URL sent and the URL expected. The extension decides for files on any host, in
  // either case and before a query. Other URLs change only if the whole host matches, so
  // `api.test.example` stays as it is. Port 80 is dropped, but 8080 is kept.
  const urls = [
    ['http://a.test/1.PNG', 'https://a.test/1.PNG'],
    ['http://a.test/ใบ เสนอราคา.pdf?v=2', 'https://a.test/ใบ เสนอราคา.pdf?v=2'],
    ['http://api.test/file/1', 'https://api.test/file/1'],
    ['http://api.test.example/file/1', 'http://api.test.example/file/1'],
    ['http://api.test:80/file/1', 'https://api.test/file/1'],
    ['http://a.test:8080/1.png', 'https://a.test:8080/1.png'],
    ['http://a.test/news', 'http://a.test/news'],
  ];
  const [sent, secure] = [0, 1].map((index) => urls.map((pair) => pair[index]));
  response = {status: 200, body: JSON.stringify({success: true, result: sent})};
  await expect(GET('/files', apiChat)).resolves.toMatchObject({result: sent});
  // The clients were created long before, so the setting has to be read while a response is
  // parsed, not when the client is created.
  const setting = jest.replaceProperty(settings, 'mainApi', 'https://api.test/api/v1' as never);
  for (const client of [api, apiChat]) await expect(GET('/files', client)).resolves.toMatchObject({result: secure});
  setting.restore();
});

test('hides the error messages of a gateway from users', () => {
  const gateway = {message: 'Endpoint request timed out'};
  // The second failure has no `success`, but Thai letters mark it as meant for users. The third is
  // English, but has `success`. The last has neither, so the general message replaces it.
  const failures = [refusal, {message: 'ไม่พบข้อมูล'}, {success: false, message: 'Not in stock'}, gateway];
  expect(failures.map(getFailureMessage)).toEqual([
    'ไม่พบข้อมูล',
    'ไม่พบข้อมูล',
    'Not in stock',
    'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง',
  ]);
});

test("logs the app's own faults, but no responses, also in production", () => {
  Object.assign(globalThis, {__DEV__: false});
  const log = jest.spyOn(console, 'warn').mockImplementation();
  const fault = new TypeError('x is undefined');
  // Hides the outer `response`. It holds a card number, the kind of data that must not reach the
  // log.
  const response = {success: false, message: 'ไม่พบข้อมูล', result: {number_credit: '4111111111111111'}};
  for (const failure of [fault, response]) getFailureMessage(failure);
  expect(log.mock.calls).toEqual([[fault]]);
  log.mockRestore();
});

test('rejects with an error code if the server is unreachable', async () => {
  const base = apiChat.getBaseURL();
  // Relies on nothing listening on this port, so that the connection is refused at once.
  apiChat.setBaseURL('http://127.0.0.1:9');
  const failure = await GET('/x', apiChat).catch((reason: unknown) => reason);
  expect(failure).toMatchObject({success: false, message: expect.stringMatching(/^[A-Z_]+$/)});
  // The text for `NETWORK_ERROR` ends differently from all others in `problemMessages`, so this
  // also rules out that code.
  expect(getFailureMessage(failure)).toMatch(/กรุณาลองใหม่อีกครั้ง$/);
  apiChat.setBaseURL(base);
});

test.each([
  ['TIMEOUT_ERROR', 'after the time limit', 30],
  ['NETWORK_ERROR', 'before the time limit', 30_000],
  ['NETWORK_ERROR', 'if there is no time limit', 0],
])('rejects with the code %s for a network error %s', async (message, _, timeout) => {
  const adapter = async (config: object) => {
    // The request takes about 50 ms: more than the limit of 30, so it counts as a timeout, but
    // less than 30,000. A limit of 0 is falsy and skips the comparison.
    await new Promise((resolve) => setTimeout(resolve, 50));
    // The HTTP client derives `NETWORK_ERROR` from this message, and `findErrorCode` needs
    // `config` for the time limit.
    throw Object.assign(new Error('Network Error'), {config});
  };
  const client = create({baseURL: 'http://kuv.test', timeout, adapter});
  await expect(GET('/x', client)).rejects.toMatchObject({message});
});

test('sends the current token in the header', async () => {
  response = {status: 200, body: '{}'};
  for (const [token, sent] of [
    ['T1', 'T1'],
    [null, ''],
  ] as const) {
    sessionStore.set({access_token: token});
    await GET('/three', apiChat);
    // Without a token, the header is still sent, but empty. The token is read at each call, as it
    // is a default parameter.
    expect(received.headers.authorization).toBe(sent);
  }
});

test('aborts an upload if the connection goes silent', async () => {
  // Keeps the timers real that the server, the connection and the loop below need. Others, such as
  // `setInterval` and `Date`, are faked.
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout', 'clearTimeout']});
  received.url = '';
  // Attaches the handler at once, as the upload may reject before it is awaited.
  const upload = UPLOAD('/silent', new FormData(), 'T', apiChat).catch((failure: unknown) => failure);
  // Waits until the request is on its way, so that the abort hits a running upload. Clearing `url`
  // before keeps an earlier request from ending the loop.
  while (received.url !== '/base/silent') await new Promise((next) => setTimeout(next, 10));
  // Lets five minutes pass without waiting for them.
  jest.advanceTimersByTime(300_000);
  jest.useRealTimers();
  expect(isResponseLost(await upload)).toBe(true);
});

test('sends a form as multipart data with its boundary', async () => {
  response = {status: 200, body: '{}'};
  const form = new FormData();
  form.append('name', 'ก');
  await POST('/form', form, apiChat);
  // The client's own default is JSON, which `formHeaders` has to override. Without the boundary,
  // the server couldn't split the form into its parts.
  expect(received.headers['content-type']).toMatch(/^multipart\/form-data; ?boundary=/);
  // `formHeaders` doesn't set `Accept`, unlike `uploadHeaders`, so the client still asks for JSON.
  expect(received.headers.accept).toMatch(/^application\/json/);
  expect(received.body).toContain('ก');
});
