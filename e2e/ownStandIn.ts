import {defaultPorts, type Ports, startStandIn} from '../server/standIn';

/** Starts a stand-in on free ports. The returned `args` make Chromium use these ports instead of the default ones. */
export async function startOwnStandIn() {
  const {ports, close} = await startStandIn({main: 0, chat: 0, web: 0});
  const rules = (Object.keys(ports) as (keyof Ports)[]).map(
    (name) => `MAP localhost:${defaultPorts[name]} 127.0.0.1:${ports[name]}`,
  );
  return {site: `http://localhost:${ports.web}`, close, args: [`--host-resolver-rules=${rules.join(', ')}`]};
}
