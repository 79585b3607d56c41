/**
 * Serves the builds that the browser tests open. Runs within Playwright's own process, so that no server keeps running
 * if the tests are aborted.
 */
import {serve} from './serve.mjs';

export default async function serveBuilds() {
  const servers = [await serve('.cache/web', 8085), await serve('.cache/gallery', 8086)];
  return () => {
    for (const server of servers) server.close();
  };
}
