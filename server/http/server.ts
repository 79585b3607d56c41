import {Readable} from 'node:stream';
import {promisify} from 'node:util';
import {gzip} from 'node:zlib';
import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import fastify, {type FastifyInstance, type FastifyReply, type FastifyRequest} from 'fastify';
import {delay} from '@/core/clock';
import type {OpenRecord} from '@/core/types/records';
import {stamp} from '../clock';
import {type UploadedFile, WEB} from '../world/files';
import type {World} from '../world/world';
import {Refusal} from './refusal';
import type {RequestLog} from './requestLog';
import {Answer, type Route, type SignedCall} from './routes';

const LARGEST_BODY = 64 * 1024 * 1024;
/** Responses with fewer characters aren't compressed. */
const SHORTEST_COMPRESSED = 10_000;
const compress = promisify(gzip);

export interface ServerContext {
  world: () => World;
  log: RequestLog;
  /** Port of the web site, which also serves uploaded and generated files. */
  webPort: () => number;
}

declare module 'fastify' {
  interface FastifyRequest {
    fields: OpenRecord;
    uploads: UploadedFile[];
    /** Names of the parts of a multipart form, in the order in which they arrived. */
    partNames: string[];
    /** Whether to close the connection before the response is complete, to simulate a lost response. */
    isLost: boolean;
  }
}

/** The only request headers that the servers accept from other origins. */
const ALLOWED_HEADERS = ['Authorization', 'Content-Type'];

/** Creates a server that accepts requests with credentials from any origin, parses forms and logs its requests. */
export async function createServer({log, webPort}: ServerContext, base = ''): Promise<FastifyInstance> {
  const server = fastify({bodyLimit: LARGEST_BODY, forceCloseConnections: true});
  await server.register(cors, {
    origin: true,
    credentials: true,
    methods: ['GET', 'POST'],
    allowedHeaders: ALLOWED_HEADERS,
  });
  await server.register(multipart, {limits: {fileSize: LARGEST_BODY, fieldSize: LARGEST_BODY}});
  server.decorateRequest('fields');
  server.decorateRequest('uploads');
  server.decorateRequest('partNames');
  server.decorateRequest('isLost', false);

  server.removeContentTypeParser('application/json');
  server.addContentTypeParser('application/json', {parseAs: 'string'}, (_request, text, done) => {
    try {
      done(null, text ? JSON.parse(String(text)) : {});
    } catch {
      done(new Refusal('ข้อมูลที่ส่งมาไม่ถูกต้อง'));
    }
  });

  // Ignores the body of the web site's forms for payments and signatures, as they send all their data in the URL.
  server.addContentTypeParser('application/x-www-form-urlencoded', {parseAs: 'string'}, (_request, _text, done) =>
    done(null, {}),
  );

  server.addHook('preHandler', async (request, reply) => {
    await readBody(request);
    const path = request.url.split('?')[0].slice(base.length);
    if (path.startsWith('/control')) return;
    log.note({
      at: stamp(),
      method: request.method,
      path,
      query: request.query as Record<string, string>,
      headers: request.headers,
      body: request.fields,
      files: request.uploads.map(({field, name, type, data}) => ({field, name, type, size: data.length})),
      parts: request.partNames,
    });
    const arranged = log.take(path);
    if (!arranged) return;
    if (arranged.delay) await delay(arranged.delay);
    request.isLost = arranged.lose;
    if (arranged.drop) {
      reply.hijack();
      request.raw.socket.destroy();
    } else if (arranged.answer !== undefined) {
      return reply.code(arranged.status).send(arranged.answer);
    }
  });

  server.addHook('onSend', async (request, reply, payload) => {
    // Keeps browsers from caching responses, which would still be readable after a sign-out.
    if (!reply.hasHeader('Cache-Control')) reply.header('Cache-Control', 'no-store');
    if (request.isLost) return Readable.from(brokenOff());
    if (typeof payload !== 'string') return payload;
    const text = payload.replaceAll(WEB, `http://${request.hostname}:${webPort()}`);
    const isCompressed = text.length >= SHORTEST_COMPRESSED && request.headers['accept-encoding']?.includes('gzip');
    if (!isCompressed) return text;
    reply.header('Content-Encoding', 'gzip');
    return compress(text);
  });

  server.setErrorHandler((failure: Error & {statusCode?: number}, request, reply) => {
    const status = failure instanceof Refusal ? failure.status : (failure.statusCode ?? 500);
    if (status >= 500) console.error(`${request.method} ${request.url}:`, status === 501 ? failure.message : failure);
    const message = failure instanceof Refusal ? failure.message : `ระบบขัดข้อง (${failure.message})`;
    return reply.code(status).send({success: false, result: null, message});
  });
  return server;
}

/**
 * Sends the beginning of a response, then closes the connection. Without any response, browsers might repeat the
 * request.
 */
async function* brokenOff() {
  yield '{';
  throw new Error('Connection closed to simulate a lost response');
}

/** Sets the `fields`, `uploads` and `partNames` of a request from its JSON body or multipart form. */
async function readBody(request: FastifyRequest) {
  request.uploads = [];
  request.partNames = [];
  request.fields = (request.body as OpenRecord) ?? {};
  if (!request.isMultipart()) return;
  request.fields = {};
  for await (const part of request.parts()) {
    request.partNames.push(part.fieldname);
    if (part.type === 'file')
      request.uploads.push({
        field: part.fieldname,
        name: part.filename,
        type: part.mimetype,
        data: await part.toBuffer(),
      });
    else request.fields[part.fieldname] = part.value;
  }
}

/** Serves endpoints under a base path. Requests for other paths under it get status 501. */
export function serveRoutes(server: FastifyInstance, {world}: ServerContext, routes: readonly Route[], base = '') {
  for (const {method, path, open, needs, answer} of routes)
    server.route<{Querystring: Record<string, string>}>({
      method,
      url: base + path,
      handler: async (request, reply) => {
        const token = String(request.headers.authorization ?? '');
        const call = {
          body: request.fields,
          files: request.uploads,
          query: request.query,
          world: world(),
          token,
        };
        const user = open ? undefined : call.world.userOf(token);
        const parameters: OpenRecord = {...call.query, ...call.body};
        const missing = Object.keys(needs).filter((key) => parameters[key] === undefined || parameters[key] === '');
        if (missing.length) throw new Refusal(`กรุณาระบุ${missing.map((key) => needs[key]).join(', ')}`);
        return succeed(reply, await answer({...call, user} as SignedCall));
      },
    });
  server.route({
    method: ['GET', 'POST'],
    url: `${base}/*`,
    handler: async ({method, url}) => {
      throw new Refusal(`ระบบจำลองยังไม่รองรับ ${method} ${url.split('?')[0].slice(base.length)}`, 501);
    },
  });
}

const succeed = (reply: FastifyReply, answer: unknown) => {
  const {result, message, extra} = answer instanceof Answer ? answer : new Answer(answer);
  return reply.send({success: true, result, message, ...extra});
};
