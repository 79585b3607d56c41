import type {FastifyInstance} from 'fastify';
import {notFound} from './http/refusal';
import type {ServerContext} from './http/server';

/** The broker's web site, the file store and the outside pages that the app opens. */
export function serveWeb(server: FastifyInstance, {world}: ServerContext) {
  server.get('/files/*', async (request, reply) => {
    const file = world().files.read(request.url.split('?')[0]);
    if (!file) throw notFound('ไฟล์');
    return reply.type(file.type).send(file.data);
  });
}
