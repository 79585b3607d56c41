import {currentTime} from '@/core/clock';

const two = (n: number) => String(n).padStart(2, '0');
const timeText = (t: Date) =>
  `${t.getFullYear()}-${two(t.getMonth() + 1)}-${two(t.getDate())} ${two(t.getHours())}:${two(t.getMinutes())}:${two(t.getSeconds())}`;

/**
 * What a report tells of a failure: the server's envelope. An error object is left out, since that of a
 * request holds its headers, and with them the session token.
 */
const facts = (failure: unknown) => {
  if (!failure || typeof failure !== 'object' || failure instanceof Error) return {};
  const {success, result, message} = failure as Record<string, unknown>;
  return {success, result, message};
};

/** The texts of the three monitoring reports. */
export function msg(failure: unknown, now = currentTime()) {
  const end = `${JSON.stringify(facts(failure))}\nเวลา: ${timeText(now)}`;
  return {
    init: `\nMOBILE: INITIAL ERROR ${end}`,
    login: `\nMOBILE: LOGIN ERROR ${end}`,
    logout: `\nMOBILE: LOGOUT ERROR ${end}`,
  };
}
