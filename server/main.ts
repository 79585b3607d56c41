import {accounts} from './accounts';
import {startStandIn, usualPorts} from './standIn';

const {PORT_MAIN, PORT_CHAT, PORT_WEB} = process.env;
const {main, chat, web} = usualPorts;

startStandIn({main: Number(PORT_MAIN || main), chat: Number(PORT_CHAT || chat), web: Number(PORT_WEB || web)}).then(
  ({ports}) => {
    console.log(`Stand-in: main API ${ports.main}, chat ${ports.chat}, web site ${ports.web}`);
    console.log(`Thai QR codes are paid at http://localhost:${ports.web}/bank`);
    for (const {cuscode, password, kind} of accounts) console.log(`  ${cuscode.padEnd(9)} ${password}  ${kind}`);
  },
  (failure) => {
    const isTaken = failure.code === 'EADDRINUSE';
    console.error(isTaken ? `Port ${failure.port} is taken, which the stand-in needs. End what uses it.` : failure);
    process.exit(1);
  },
);
