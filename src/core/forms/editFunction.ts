import type {ValueMap} from '@/core/types/form';
import {callIsolated, ListNotReady, loadEngine} from './handlers/engine';

/** A function that the server sent with a form. It sees copies of its arguments and nothing of the app. */
export type ServerHandler = (...args: unknown[]) => unknown;

/** Where the parameters end, which may themselves hold brackets. */
function findClosingBracket(text: string, opening: number): number {
  let depth = 0;
  for (let at = opening; at < text.length; at += 1) {
    if (text[at] === '(') depth += 1;
    if (text[at] === ')') depth -= 1;
    if (depth === 0) return at;
  }
  return -1;
}

/**
 * Makes a handler out of its text: the parameters stand in the first brackets, the body between the first "{" after
 * them and the last "}". Fails for a text that has none. A call fails when the handler does, or when it takes too long.
 */
export async function editFunction(text: string): Promise<ServerHandler> {
  const opening = text.indexOf('(');
  const closing = findClosingBracket(text, opening);
  const start = text.indexOf('{', closing);
  const end = text.lastIndexOf('}');
  if (opening < 0 || closing < 0 || start < 0 || end < start) throw new Error('The text is no handler.');
  await loadEngine();
  const source = `(function (${text.slice(opening + 1, closing)}) {${text.slice(start + 1, end)}\n})`;
  return (...args) => callIsolated(source, args);
}

/**
 * What a handler changes in a screen's answers. One that fails or gives no record changes nothing. Fails with `NotYet`
 * while the handler needs a list that is still being copied.
 */
export function callHandlerForPatch(handler: ServerHandler | undefined, ...args: unknown[]): ValueMap {
  try {
    const patch = handler?.(...args);
    return typeof patch === 'object' && patch !== null && !Array.isArray(patch) ? patch : {};
  } catch (failure) {
    if (failure instanceof ListNotReady) throw failure;
    if (__DEV__) console.warn(failure);
    return {};
  }
}
