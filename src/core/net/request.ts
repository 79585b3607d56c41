import {type ApisauceInstance, create} from 'apisauce';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
import {isRecord, type OpenRecord, type ResponseEnvelope} from '@/core/types/records';
import {waitForFiles} from '@/platform/formFiles';
import {requestAdapter as adapter} from '@/platform/requestAdapter';
import {abortWhenSilent} from '@/platform/requestLimit';
import {LOGIN, type Path} from './endpoints';

const JSON_TIMEOUT = 50_000;
const SHORT_TIMEOUT = 5000;
const NOT_SIGNED_IN = 401;
const TOO_LARGE = 413;
const jsonHeaders = {'Content-Type': 'application/json'};
// Keeps the client from turning a form into JSON. Before it sends one, it leaves the header to the
// platform, which alone knows the boundary.
const formHeaders = {'Content-Type': 'multipart/form-data'};
const uploadHeaders = {...formHeaders, Accept: 'multipart/form-data'};

/** The server's database writes a missing day as zeros. */
const withoutZeroDays = (_: string, value: unknown) =>
  typeof value === 'string' && /^0000-00-00([ T]00:00:00)?$/.test(value) ? '' : value;

const mainConfig = {
  baseURL: settings.mainApi,
  headers: jsonHeaders,
  withCredentials: true,
  adapter,
  parseReviver: withoutZeroDays,
};

/** Main API, for JSON requests. */
export const api = create({...mainConfig, timeout: JSON_TIMEOUT});

/** The same for signing out, which nobody is kept from by a slow server. */
export const apiAtSignOut = create({...mainConfig, timeout: SHORT_TIMEOUT});

/** Main API, for uploads. An upload never fails for its time alone, as long as it moves. */
export const apiupload = create({...mainConfig, headers: uploadHeaders});

/** The broker's web site with its upload scripts. */
export const apikuv = create({
  baseURL: settings.webSite,
  headers: uploadHeaders,
  withCredentials: true,
  adapter,
});

const chatConfig = {baseURL: settings.chatServer, headers: jsonHeaders, adapter};

/** Chat server. */
export const apiChat = create(chatConfig);

/** The same for what the app can start without. */
export const apiChatAtStart = create({...chatConfig, timeout: SHORT_TIMEOUT});

/** The same for what is asked once the app is open. */
export const apiChatAfterStart = create({...chatConfig, timeout: JSON_TIMEOUT});

type Client = ApisauceInstance;
type ResponsePromise<T> = Promise<ResponseEnvelope<T>>;

/** Posts a record as JSON, or a multipart form as it is. */
export const POST = <T = unknown, B extends object = object>(
  path: Path<T, B>,
  body: NoInfer<B> | FormData = {} as B,
  client = api,
  token = currentToken(),
): ResponsePromise<T> =>
  body instanceof FormData
    ? sendForm(client, path, body, token)
    : send(client, 'post', path, body, authorizationHeader(token));

/** `signal` breaks it off. In a browser the same question would otherwise wait behind one that hangs. */
export const GET = <T = unknown>(
  path: Path<T>,
  client = api,
  token = currentToken(),
  signal?: AbortSignal,
): ResponsePromise<T> => send(client, 'get', path, undefined, authorizationHeader(token), signal);

/** Posts a multipart form. The token comes before the client. */
export const UPLOAD = <T = unknown>(
  path: Path<T>,
  form: FormData,
  token = currentToken(),
  client = apiupload,
): ResponsePromise<T> => sendForm(client, path, form, token);

/** Posts a multipart form to the web site, which never gets the token. Its scripts answer in their own ways. */
export const UPLOADOtherAPI = async <T = unknown>(path: string, form: FormData): Promise<T> =>
  (await sendForm<T>(apikuv, path, form)) as unknown as T;

/** The client's codes for a request without an answer, as the user reads them. */
const problemMessages: Record<string, string> = {
  NETWORK_ERROR: 'ไม่มีการเชื่อมต่ออินเทอร์เน็ต กรุณาลองใหม่อีกครั้ง',
  CONNECTION_ERROR: 'เชื่อมต่อระบบไม่ได้ กรุณาลองใหม่อีกครั้ง',
  TIMEOUT_ERROR: 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง',
  CANCEL_ERROR: 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง',
  SERVER_ERROR: 'ระบบขัดข้อง กรุณาลองใหม่อีกครั้ง',
  CLIENT_ERROR: 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง',
  UNKNOWN_ERROR: 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง',
};

const tooLargeFailure = {success: false, message: 'ไฟล์ที่แนบมีขนาดใหญ่เกินไป กรุณาเลือกไฟล์ที่เล็กกว่านี้'};

/**
 * The text of a failure that a screen shows. What the program itself says of an error, or a gateway in place of the
 * server, is for developers.
 */
export const getFailureMessage = (failure: unknown): string => {
  if (!isRecord(failure) || failure instanceof Error || typeof failure.message !== 'string')
    return problemMessages.UNKNOWN_ERROR;
  const {message} = failure;
  const isForUsers = 'success' in failure || /[ก-๙]/.test(message);
  return problemMessages[message] || (isForUsers && message) || problemMessages.UNKNOWN_ERROR;
};

/**
 * Whether a request failed without a word from the server. It may have arrived all the same. What a gateway says in place
 * of the server is no envelope.
 */
export const isResponseLost = (failure: unknown): boolean =>
  isRecord(failure) &&
  !(failure instanceof Error) &&
  (!('success' in failure) || Object.hasOwn(problemMessages, String(failure.message)));

/**
 * Whether the server has only an error page for a question, now and later. A gateway that can't reach it tells no more than
 * a broken line.
 */
export const isErrorPage = (failure: unknown): boolean =>
  isResponseLost(failure) && [404, 500].includes((failure as OpenRecord).httpStatus);

/** Whether the server refused a request because it doesn't know its token, or no longer. */
export const isSignedOut = (failure: unknown): boolean => isRecord(failure) && failure.httpStatus === NOT_SIGNED_IN;

const currentToken = () => sessionStore.returnToken;
const authorizationHeader = (token: string | null | undefined) => ({Authorization: token || ''});

async function sendForm<T>(client: Client, path: string, form: FormData, token?: string | null): ResponsePromise<T> {
  await waitForFiles(form);
  return send(client, 'post', path, form, {...formHeaders, ...(token === undefined ? {} : authorizationHeader(token))});
}

/**
 * Any 2xx answer completes with its body, whatever its `success` says. Otherwise the body is the failure,
 * or an envelope with the client's problem code when there is none, and the answer's status goes with it. An error page
 * in place of an envelope is no answer; only the scripts of the web site answer in other ways. What was too large has never
 * arrived, whatever a gateway says of it. Nothing is retried, shown or logged: bodies and answers hold card and identity
 * data.
 */
async function send<T>(
  client: Client,
  method: 'get' | 'post',
  path: string,
  body: object | undefined,
  headers: Record<string, string>,
  signal?: AbortSignal,
): ResponsePromise<T> {
  const isFullUrl = /^https?:/.test(path);
  const url = isFullUrl ? path : `/${path.replace(/^\//, '')}`;
  const limit = abortWhenSilent(body);
  const config = {...limit.config, ...(signal && {signal})};
  const {ok, data, problem, status} = await client.any<OpenRecord>({method, url, data: body, headers, ...config});
  limit.end();
  if (ok && client === apikuv) return data as ResponseEnvelope<T>;
  const envelope = parseEnvelope(data);
  if (ok && envelope) return envelope as ResponseEnvelope<T>;
  const failure = {
    ...(status === TOO_LARGE ? tooLargeFailure : (envelope ?? {success: false, message: problem ?? 'SERVER_ERROR'})),
    httpStatus: status ?? undefined,
  };
  // The sign-in itself answers so to a wrong password.
  const isAboutSession = (client === api || client === apiupload) && !isFullUrl && path !== LOGIN;
  if (isAboutSession && isSignedOut(failure)) sessionStore.markSessionEnded(headers.Authorization, 'expired');
  throw failure;
}

/** Servers write null where a result is missing. */
const parseEnvelope = (data: unknown) => {
  if (!isRecord(data)) return undefined;
  return data.result === null ? {...data, result: undefined} : data;
};
