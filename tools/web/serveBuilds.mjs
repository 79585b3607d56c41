/** Serves what the browser tests open. Their runner does it itself, so that nothing is left when it is cut off. */
import {serve} from './serve.mjs';

export default async function serveBuilds() {
  const servers = [await serve('.cache/web', 8085), await serve('.cache/gallery', 8086)];
  return () => {
    for (const server of servers) server.close();
  };
}
