/*
 * Starts the mock servers on the ports from the environment or on the default ones, then prints
 * their addresses and the trial accounts, or reports the failure and exits with code 1.
 */
import {accounts} from './accounts';
import {defaultPorts, startMockServer} from './mockServer';

const {PORT_MAIN, PORT_CHAT, PORT_WEB} = process.env;
const {main, chat, web} = defaultPorts;

// `||` also replaces an empty variable by the default, where `??` would pass on `Number('')`,
// which is 0.
startMockServer({main: Number(PORT_MAIN || main), chat: Number(PORT_CHAT || chat), web: Number(PORT_WEB || web)}).then(
  ({ports}) => {
    console.log(`Mock servers: main API on port ${ports.main}, chat on ${ports.chat}, web site on ${ports.web}`);
    console.log(
      `To pay a Thai QR code, open http://localhost:${ports.web}/bank\nTrial accounts (user code, password, kind of user):`,
    );
    for (const {cuscode, password, kind} of accounts) console.log(`  ${cuscode.padEnd(9)} ${password}  ${kind}`);
  },
  (failure: NodeJS.ErrnoException & {port?: number}) => {
    const isTaken = failure.code === 'EADDRINUSE';
    console.error(
      isTaken ? `The mock server needs port ${failure.port}, which is in use. Stop the other program.` : failure,
    );
    process.exit(1);
  },
);
