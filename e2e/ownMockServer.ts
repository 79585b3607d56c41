import {defaultPorts, type Ports, startMockServer} from '../server/mockServer';

/**
 * Starts a mock server on free ports. The returned `args` make Chromium use these ports instead of the default ones.
 */
export async function startOwnMockServer() {
  const {ports, close} = await startMockServer({main: 0, chat: 0, web: 0});
  const rules = (Object.keys(ports) as (keyof Ports)[]).map(
    (name) => `MAP localhost:${defaultPorts[name]} 127.0.0.1:${ports[name]}`,
  );
  return {site: `http://localhost:${ports.web}`, close, args: [`--host-resolver-rules=${rules.join(', ')}`]};
}
