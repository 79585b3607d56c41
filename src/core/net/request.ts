import {type ApiResponse, type ApisauceInstance, create} from 'apisauce';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
import {isRecord, type OpenRecord, type ResponseEnvelope} from '@/core/types/records';
import {waitForFiles} from '@/platform/formFiles';
import {requestAdapter as adapter} from '@/platform/requestAdapter';
import {abortWhenSilent} from '@/platform/requestLimit';
import {LOGIN, type Path} from './endpoints';
import {correctServerValue} from './serverValues';

const JSON_TIMEOUT = 50_000;
const SHORT_TIMEOUT = 5000;
const NOT_SIGNED_IN = 401;
const TOO_LARGE = 413;
const jsonHeaders = {'Content-Type': 'application/json'};
// Overrides `jsonHeaders`, with which the HTTP client would convert a form to JSON. The browser or React Native adds
// the multipart boundary.
const formHeaders = {'Content-Type': 'multipart/form-data'};
const uploadHeaders = {...formHeaders, Accept: 'multipart/form-data'};

const mainConfig = {
  baseURL: settings.mainApi,
  headers: jsonHeaders,
  withCredentials: true,
  adapter,
  parseReviver: correctServerValue,
};

/** Main API, the default for `GET` and `POST`. */
export const api = create({...mainConfig, timeout: JSON_TIMEOUT});

/** Main API with a short timeout, so that a slow server doesn't delay signing out for long. */
export const apiAtSignOut = create({...mainConfig, timeout: SHORT_TIMEOUT});

/** Main API for uploads, which have no fixed timeout. `abortWhenSilent` aborts them if they hang. */
export const apiupload = create({...mainConfig, headers: uploadHeaders});

/** The broker's website with its upload scripts. */
export const apikuv = create({
  baseURL: settings.webSite,
  headers: uploadHeaders,
  withCredentials: true,
  adapter,
});

const chatConfig = {
  baseURL: settings.chatServer,
  headers: jsonHeaders,
  adapter,
  parseReviver: correctServerValue,
};

/** Chat server. */
export const apiChat = create(chatConfig);

/** Chat server with a short timeout, so that a slow chat server doesn't delay the app's start or a sign-in for long. */
export const apiChatAtStart = create({...chatConfig, timeout: SHORT_TIMEOUT});

/** Chat server with the same timeout as the main API. */
export const apiChatAfterStart = create({...chatConfig, timeout: JSON_TIMEOUT});

type Client = ApisauceInstance;
type ResponsePromise<T> = Promise<ResponseEnvelope<T>>;

/** Posts an object as JSON, or a multipart form. */
export const POST = <T = unknown, B extends object = object>(
  path: Path<T, B>,
  body: NoInfer<B> | FormData = {} as B,
  client = api,
  token = currentToken(),
): ResponsePromise<T> =>
  body instanceof FormData
    ? sendForm(client, path, body, token)
    : send({client, method: 'post', path, body, headers: authorizationHeader(token)});

/** Sends a GET request. `signal` aborts it. */
export const GET = <T = unknown>(
  path: Path<T>,
  client = api,
  token = currentToken(),
  signal?: AbortSignal,
): ResponsePromise<T> => send({client, method: 'get', path, headers: authorizationHeader(token), signal});

/** Posts a multipart form. Unlike in `POST`, the token comes before the client. */
export const UPLOAD = <T = unknown>(
  path: Path<T>,
  form: FormData,
  token = currentToken(),
  client = apiupload,
): ResponsePromise<T> => sendForm(client, path, form, token);

/**
 * Posts a multipart form to the broker's website, without the user's token. Resolves to the body of a 2xx response,
 * whatever its format. Throws the result of `createFailure` for any other response.
 */
export async function UPLOADOtherAPI<T = unknown>(path: string, form: FormData): Promise<T> {
  await waitForFiles(form);
  const response = await transmit({client: apikuv, method: 'post', path, body: form, headers: formHeaders});
  if (!response.ok) throw createFailure(response);
  return response.data as T;
}

/** Messages for the user, keyed by the HTTP client's error codes (see `createFailure`). */
const problemMessages: Record<string, string> = {
  NETWORK_ERROR: 'เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง',
  CONNECTION_ERROR: 'เชื่อมต่อระบบไม่ได้ กรุณาลองใหม่อีกครั้ง',
  TIMEOUT_ERROR: 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง',
  CANCEL_ERROR: 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง',
  SERVER_ERROR: 'ระบบขัดข้อง กรุณาลองใหม่อีกครั้ง',
  CLIENT_ERROR: 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง',
  UNKNOWN_ERROR: 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง',
};

const tooLargeFailure = {success: false, message: 'ไฟล์ที่แนบมีขนาดใหญ่เกินไป กรุณาเลือกไฟล์ที่เล็กกว่านี้'};

/**
 * Returns the message to show to the user for a failure. Replaces messages for developers, such as those of `Error`
 * objects and gateways, by a general one. Logs `Error` objects, as they usually point to a fault of the app.
 */
export const getFailureMessage = (failure: unknown): string => {
  // Responses aren't logged, as they may contain card data.
  if (failure instanceof Error) console.warn(failure);
  if (!isRecord(failure) || failure instanceof Error || typeof failure.message !== 'string')
    return problemMessages.UNKNOWN_ERROR;
  const {message} = failure;
  const isForUsers = 'success' in failure || /[ก-๙]/.test(message);
  return problemMessages[message] || (isForUsers && message) || problemMessages.UNKNOWN_ERROR;
};

/**
 * Whether the server may have processed a failed request: there was no response, or only one that isn't a
 * `ResponseEnvelope`, for example from a gateway.
 */
export const isResponseLost = (failure: unknown): boolean =>
  isRecord(failure) &&
  !(failure instanceof Error) &&
  (!('success' in failure) || Object.hasOwn(problemMessages, String(failure.message)));

/**
 * Whether the server itself sent an error page (404 or 500), so that trying again won't help. Other error pages may be
 * temporary, for example if a gateway can't reach the server.
 */
export const isPermanentErrorPage = (failure: unknown): boolean =>
  isRecord(failure) && isResponseLost(failure) && [404, 500].includes(Number(failure.httpStatus));

/** Whether the server refused a request with status 401, usually because the token is unknown or no longer valid. */
export const isSignedOut = (failure: unknown): boolean => isRecord(failure) && failure.httpStatus === NOT_SIGNED_IN;

const currentToken = () => sessionStore.returnToken;
const authorizationHeader = (token: string | null | undefined) => ({Authorization: token || ''});

async function sendForm<T>(client: Client, path: string, form: FormData, token: string | null): ResponsePromise<T> {
  await waitForFiles(form);
  return send({client, method: 'post', path, body: form, headers: {...formHeaders, ...authorizationHeader(token)}});
}

interface ApiRequest {
  client: Client;
  method: 'get' | 'post';
  /** A path on the client's server, or a full URL. */
  path: string;
  body?: object;
  headers: Record<string, string>;
  signal?: AbortSignal;
}

/**
 * Sends a request. Resolves to the body of a 2xx response, even if its `success` is `false`. Throws the result of
 * `createFailure` for any other status, or if the body isn't a JSON object. Status 401 may also end the session (see
 * `needsSession`).
 *
 * The app doesn't retry requests, but Android and browsers may repeat one, even a POST request, if the connection
 * breaks before the response has arrived. Don't log requests or their responses, as they contain card and identity
 * data.
 */
async function send<T>(request: ApiRequest): ResponsePromise<T> {
  const response = await transmit(request);
  const envelope = parseEnvelope(response.data);
  if (response.ok && envelope) return envelope as ResponseEnvelope<T>;

  const failure = createFailure(response);
  if (isSignedOut(failure) && needsSession(request))
    sessionStore.markSessionEnded(request.headers.Authorization, 'expired');
  throw failure;
}

const isFullUrl = (path: string) => /^https?:/.test(path);

/** Sends a request and resolves to the HTTP client's response, even if the request fails. */
async function transmit({client, method, path, body, headers, signal}: ApiRequest) {
  const url = isFullUrl(path) ? path : `/${path.replace(/^\//, '')}`;
  const limit = abortWhenSilent(body);
  const config = {...limit.config, ...(signal && {signal})};
  const response = await client.any<OpenRecord>({method, url, data: body, headers, ...config});
  limit.end();
  return response;
}

/**
 * Returns a response body if it is an object, and `undefined` otherwise. Replaces a `result` of `null` by `undefined`.
 */
const parseEnvelope = (data: unknown): OpenRecord | undefined => {
  if (!isRecord(data)) return undefined;
  return data.result === null ? {...data, result: undefined} : data;
};

/**
 * Returns the HTTP client's error code. Android reports a timeout as a network error, so a network error counts as a
 * timeout if the request took at least as long as its time limit.
 */
function findErrorCode({problem, duration = 0, config}: ApiResponse<OpenRecord>) {
  const hasTimedOut = problem === 'NETWORK_ERROR' && config?.timeout && duration >= config.timeout;
  return hasTimedOut ? 'TIMEOUT_ERROR' : (problem ?? 'SERVER_ERROR');
}

/**
 * Returns the object to throw for a failed request: the response body, plus `httpStatus`. If the body isn't a JSON
 * object, `message` is the error code. For status 413, `message` says that the file is too large.
 */
function createFailure(response: ApiResponse<OpenRecord>) {
  const {status, data} = response;
  const envelope = parseEnvelope(data) ?? {success: false, message: findErrorCode(response)};
  return {...(status === TOO_LARGE ? tooLargeFailure : envelope), httpStatus: status ?? undefined};
}

/** Whether status 401 means that the session has ended. For a sign-in, it means that the password is wrong. */
const needsSession = ({client, path}: ApiRequest) =>
  (client === api || client === apiupload) && !isFullUrl(path) && path !== LOGIN;
