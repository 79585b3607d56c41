import {currentTime} from '@/core/clock';
import {getTime} from '@/core/lib/dates/dates';

/**
 * Returns the fields of a failed response that are reported. Returns none for `Error` objects, as those of the HTTP
 * client contain the session token.
 */
const pickEnvelope = (failure: unknown) => {
  if (!failure || typeof failure !== 'object' || failure instanceof Error) return {};
  const {success, result, message} = failure as Record<string, unknown>;
  return {success, result, message};
};

/** Returns the texts that report a failure: one each for the app's start, the sign-in and the sign-out. */
export function msg(failure: unknown, now = currentTime()) {
  const details = `${JSON.stringify(pickEnvelope(failure))}\nเวลา: ${getTime(now)}`;
  return {
    init: `\nMOBILE: INITIAL ERROR ${details}`,
    login: `\nMOBILE: LOGIN ERROR ${details}`,
    logout: `\nMOBILE: LOGOUT ERROR ${details}`,
  };
}
