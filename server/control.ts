import type {FastifyInstance} from 'fastify';
import type {Server} from 'socket.io';
import {now, setNow} from './clock';
import type {Arrangement} from './http/requestLog';
import type {ServerContext} from './http/server';
import {assignFields} from './world/assignFields';

interface Control extends ServerContext {
  reset: () => void;
  /** The socket servers, keyed by the `server` parameter of `/control/emit`. */
  sockets: {chat: Server; main: Server};
}

type AnswerRequest = Pick<Arrangement, 'path'> & Partial<Arrangement>;

interface EmitRequest {
  event: string;
  payload?: object;
  namespace?: string;
  cuscode?: string;
  server?: keyof Control['sockets'];
}

/**
 * Adds endpoints to the web site's server, so that tests can inspect and control the mock server:
 * - GET /control/requests?path=/auth/login: returns the requests so far, oldest first.
 * - GET /control/texts: returns the text messages that the servers have sent, such as those with one-time passwords or
 *   payment links.
 * - POST /control/answer {path, answer?, status?, delay?, drop?, lose?, times?}: changes the response to the next
 *   requests for a path.
 * - POST /control/emit {event, payload, namespace?, cuscode?, server?}: sends a socket event, to all users or to one.
 * - POST /control/clock {now?}: sets the clock. Without `now`, the clock shows the real time again.
 * - POST /control/set-back {quo_num}: moves a job back to the waiting list, as the staff do if it has to be submitted
 *   again.
 * - POST /control/sign-out {}: ends all sessions and keeps all other data.
 * - POST /control/reset {now?}: clears the request log and restores the seed data, generated for the given time.
 */
export function serveControl(server: FastifyInstance, {log, reset, sockets, world}: Control) {
  server.get<{Querystring: {path?: string}}>('/control/requests', async ({query: {path}}) =>
    log.requests.filter((each) => !path || each.path === path),
  );

  server.get('/control/texts', async () => world().texts);

  server.post<{Body: AnswerRequest}>('/control/answer', async ({body}) => {
    const {path, answer, status = 200, delay = 0, drop = false, lose = false, times = 1} = body;
    log.arrange({path, answer, status, delay, drop, lose, times});
    return {path, times};
  });

  server.post<{Body: EmitRequest}>('/control/emit', async ({body}) => {
    const {event, payload = {}, namespace = '/', cuscode, server: name = 'chat'} = body;
    const target = sockets[name].of(namespace);
    (cuscode ? target.to(cuscode) : target).emit(event, payload);
    return {connected: target.sockets.size};
  });

  const moveClock = (time?: string) => setNow(time ? new Date(time) : undefined);
  server.post('/control/clock', async ({fields}) => {
    moveClock(fields.now);
    return {now: now().toISOString()};
  });
  server.post<{Body: {quo_num: string}}>('/control/set-back', async ({body}) => {
    const job = world().jobs.find(({quo_num}) => quo_num === body.quo_num);
    if (job) assignFields(job, {submitted: false, status: 'tran-succ', submittedAt: undefined, timeline: []});
    return {status: job?.status};
  });
  server.post('/control/sign-out', async () => {
    world().endSessions();
    return {};
  });
  server.post('/control/reset', async ({fields}) => {
    moveClock(fields.now);
    log.clear();
    reset();
    return {now: now().toISOString()};
  });
}
