import './environment';
import type {AddressInfo} from 'node:net';
import type {Server} from 'socket.io';
import {apiRoutes} from './api/all';
import {authenticateAndJoinUserRoom, chat, openSockets, serveChatAndPaymentSockets} from './chat';
import {serveControl} from './control';
import {RequestLog} from './http/requestLog';
import {createServer, type ServerContext, serveRoutes} from './http/server';
import {serveWeb} from './web/web';
import {World} from './world/world';

const BASE = '/api/v1/insurance';

export interface Ports {
  main: number;
  chat: number;
  web: number;
}

/** The ports of the URLs in `.env.example`. */
export const defaultPorts: Ports = {main: 2022, chat: 2023, web: 2025};

/** Starts the main server, the chat server and the web server. Port 0 selects any free port. */
export async function startMockServer(requestedPorts: Ports): Promise<{ports: Ports; close: () => Promise<void>}> {
  let sockets: {chat: Server; main: Server} | undefined;
  // Sends each event through two servers, as the COVID screen listens to the main server, and other screens to
  // "/payment" on the chat server.
  const createWorld = () =>
    new World((cuscode, event, payload) => {
      sockets?.chat.of('/payment').to(cuscode).emit(event, payload);
      sockets?.main.to(cuscode).emit(event, payload);
    });
  let world = createWorld();
  const ports = {...requestedPorts};
  const context: ServerContext = {world: () => world, log: new RequestLog(), webPort: () => ports.web};

  const main = await createServer(context, BASE);
  const chatServer = await createServer(context);
  const web = await createServer(context);

  serveRoutes(main, context, apiRoutes, BASE);
  serveRoutes(chatServer, context, chat);
  sockets = {chat: serveChatAndPaymentSockets(chatServer.server, context.world), main: openSockets(main.server)};
  authenticateAndJoinUserRoom(sockets.main.of('/'), context.world);
  serveWeb(web, context);
  serveControl(web, {
    ...context,
    sockets,
    reset: () => {
      world = createWorld();
    },
  });

  const servers = {main, chat: chatServer, web};
  for (const name of ['main', 'chat', 'web'] as const) {
    await servers[name].listen({port: requestedPorts[name], host: '0.0.0.0'});
    ports[name] = (servers[name].server.address() as AddressInfo).port;
  }
  return {
    ports,
    close: async () => {
      await Promise.all([sockets.chat.close(), sockets.main.close()]);
      await Promise.all(Object.values(servers).map((server) => server.close()));
    },
  };
}
