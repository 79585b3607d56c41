import {accounts} from './accounts';
import {startStandIn} from './standIn';

const port = (name: string, usual: number) => Number(process.env[name] || usual);

startStandIn({main: port('PORT_MAIN', 2022), chat: port('PORT_CHAT', 2023), web: port('PORT_WEB', 2025)}).then(
  ({ports}) => {
    console.log(`Stand-in: main API ${ports.main}, chat ${ports.chat}, web site ${ports.web}`);
    console.log(`Thai QR codes are paid at http://localhost:${ports.web}/bank`);
    for (const {cuscode, password, kind} of accounts) console.log(`  ${cuscode.padEnd(9)} ${password}  ${kind}`);
  },
  (failure) => {
    console.error(failure);
    process.exit(1);
  },
);
