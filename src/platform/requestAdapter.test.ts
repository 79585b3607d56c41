/** @jest-environment node */
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {runInThisContext} from 'node:vm';
import {create} from 'apisauce';
import {requestAdapter} from './requestAdapter.web';

// Restores Node's own versions, which the test environment replaces by those of phones.
Object.assign(globalThis, runInThisContext('({fetch, FormData, AbortController})'));

const seen: {url?: string; type?: string; cache?: string}[] = [];
const server = createServer((request, reply) => {
  const {'content-type': type, 'cache-control': cache} = request.headers;
  seen.push({url: request.url, type, cache});
  if (request.url === '/base/slow') return;
  reply.writeHead(request.url === '/base/refused' ? 400 : 200, {'Content-Length': 11});
  if (request.url !== '/base/broken') return reply.end('{"a": "b" }');
  reply.write('{');
  setTimeout(() => reply.destroy(), 50);
});
const client = create({baseURL: undefined, adapter: requestAdapter});

beforeAll(async () => {
  await new Promise<void>((ready) => server.listen(0, ready));
  client.setBaseURL(`http://127.0.0.1:${(server.address() as AddressInfo).port}/base/`);
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test.each([
  ['/one', {ok: true, problem: null, status: 200, data: {a: 'b'}}],
  ['/refused', {ok: false, problem: 'CLIENT_ERROR', status: 400, data: {a: 'b'}}],
  ['/broken', {ok: false, problem: 'NETWORK_ERROR', status: null, data: null}],
  ['/slow', {ok: false, problem: 'TIMEOUT_ERROR', status: null, data: null}],
])('a request to %s results in %j, as with the default adapter', async (path, answer) => {
  // Only the request that gets no response has a time limit, as a busy machine may be slow.
  const timeout = path === '/slow' ? 500 : 0;
  expect(await client.any({method: 'get', url: path, timeout})).toMatchObject(answer);
});

test('sends the boundary of a multipart form', async () => {
  const headers = {'Content-Type': 'multipart/form-data'};
  await client.any({method: 'post', url: '/form', data: new FormData(), headers});
  expect(seen.at(-1)).toEqual({url: '/base/form', type: expect.stringContaining('boundary='), cache: 'no-cache'});
});
