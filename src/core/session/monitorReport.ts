import {currentTime} from '@/core/clock';
import {getTime} from '@/core/lib/dates/dates';

/**
 * Returns the part of a failure that is reported: the fields of a `ResponseEnvelope`. `Error` objects are left out, as
 * those of the HTTP client contain the session token.
 */
const pickEnvelope = (failure: unknown) => {
  if (!failure || typeof failure !== 'object' || failure instanceof Error) return {};
  const {success, result, message} = failure as Record<string, unknown>;
  return {success, result, message};
};

/** Returns the text for reporting a failure, in one version for each step: the app's start, sign-in and sign-out. */
export function msg(failure: unknown, now = currentTime()) {
  const details = `${JSON.stringify(pickEnvelope(failure))}\nเวลา: ${getTime(now)}`;
  return {
    init: `\nMOBILE: INITIAL ERROR ${details}`,
    login: `\nMOBILE: LOGIN ERROR ${details}`,
    logout: `\nMOBILE: LOGOUT ERROR ${details}`,
  };
}
