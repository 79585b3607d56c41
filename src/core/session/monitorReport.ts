import {currentTime} from '@/core/clock';
import {getTime} from '@/core/lib/dates/dates';

/**
 * What a report tells of a failure: the server's envelope. An error object is left out, since that of a
 * request holds its headers, and with them the session token.
 */
const pickEnvelope = (failure: unknown) => {
  if (!failure || typeof failure !== 'object' || failure instanceof Error) return {};
  const {success, result, message} = failure as Record<string, unknown>;
  return {success, result, message};
};

/** The texts of the three monitoring reports. */
export function msg(failure: unknown, now = currentTime()) {
  const details = `${JSON.stringify(pickEnvelope(failure))}\nเวลา: ${getTime(now)}`;
  return {
    init: `\nMOBILE: INITIAL ERROR ${details}`,
    login: `\nMOBILE: LOGIN ERROR ${details}`,
    logout: `\nMOBILE: LOGOUT ERROR ${details}`,
  };
}
