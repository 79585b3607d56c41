import {currentTime} from '@/core/clock';
import {dateText} from '@/core/lib/dates/dates';
import {getCurrentUserCode} from '@/core/session/currentUser';
import {isRecord, type ResponseEnvelope} from '@/core/types/records';
import type {Path} from './endpoints';
import {GET} from './request';

type ResponsePromise<T> = Promise<ResponseEnvelope<T>>;

interface CachedResponse {
  response: ResponsePromise<unknown>;
  /** Time after which the path is requested again, in milliseconds since 1970. */
  expiresAt: number;
}

/** How long a pending response is shared. After that, its connection may have stalled, so a new request is faster. */
const MAX_PENDING_MS = 10_000;

/** Creates an empty cache of responses, keyed by path. `owner` is the user and the day for which it is valid. */
const emptyCache = (owner = '') => ({owner, responses: new Map<string, CachedResponse>()});
let cache = emptyCache();

/** Clears the cache, so that tests don't share responses. */
export function clearShared() {
  cache = emptyCache();
}

/** Whether a response is successful and has option lists, none of them empty. Only such responses stay in the cache. */
function isComplete({success, result}: ResponseEnvelope<unknown>) {
  const lists = isRecord(result) ? Object.values(result) : [];
  const isMissing = (list: unknown) => list === null || (Array.isArray(list) && !list.length);
  return success && lists.length > 0 && !lists.some(isMissing);
}

function deepFreeze(value: unknown) {
  if (typeof value !== 'object' || value === null) return;
  Object.freeze(value);
  Object.values(value).forEach(deepFreeze);
}

/**
 * Fetches option lists, and caches them until the user or the day changes. Only use it for lists that users can't
 * change. All screens receive the same object, so they must not modify it: in development builds, that throws.
 */
export function getShared<T>(path: Path<T>): ResponsePromise<T> {
  const owner = `${getCurrentUserCode()} ${dateText(currentTime())}`;
  if (cache.owner !== owner) cache = emptyCache(owner);
  const cached = cache.responses.get(path);
  if (cached && Date.now() < cached.expiresAt) return cached.response as ResponsePromise<T>;

  const response = GET(path);
  const entry: CachedResponse = {response, expiresAt: Date.now() + MAX_PENDING_MS};
  cache.responses.set(path, entry);
  response.then(
    (envelope) => {
      if (__DEV__) deepFreeze(envelope);
      entry.expiresAt = isComplete(envelope) ? Number.POSITIVE_INFINITY : 0;
    },
    () => {
      entry.expiresAt = 0;
    },
  );
  return response;
}

/** Preloads option lists for a later screen. Ignores failures, as that screen requests missing lists again. */
export function fetchAhead(...paths: readonly Path[]) {
  for (const path of paths) getShared(path).catch(() => {});
}
