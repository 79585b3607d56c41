import type {ValueMap} from '@/core/types/form';
import {callIsolated, compileHandler, ListNotReady, loadEngine} from './handlers/engine';

/**
 * A function that the server sent, usually with a form. Runs in a sandbox, with copies of its arguments and no access
 * to the app.
 */
export type ServerHandler = (...args: unknown[]) => unknown;

/**
 * Returns the index of the `)` that ends a function's parameter list, which may contain nested parentheses. -1 if there
 * is none.
 */
function findClosingBracket(text: string, opening: number): number {
  let depth = 0;
  for (let index = opening; index < text.length; index += 1) {
    if (text[index] === '(') depth += 1;
    if (text[index] === ')') depth -= 1;
    if (depth === 0) return index;
  }
  return -1;
}

/**
 * Creates a handler from the source code of a function. Rejects if the code has no parameter list in parentheses or no
 * body in braces, or if the sandbox can't be loaded.
 *
 * The handler throws if its code throws or exceeds the time or memory limit. It throws `ListNotReady` if it needs a
 * list that is still being copied to the sandbox.
 */
export async function editFunction(text: string): Promise<ServerHandler> {
  const opening = text.indexOf('(');
  const closing = findClosingBracket(text, opening);
  const start = text.indexOf('{', closing);
  const end = text.lastIndexOf('}');
  if (opening < 0 || closing < 0 || start < 0 || end < start)
    throw new Error('The source code of the handler has no parameter list or no body.');
  await loadEngine();
  const source = `(function (${text.slice(opening + 1, closing)}) {${text.slice(start + 1, end)}\n})`;
  try {
    // Compiles the handler now, so that its first call doesn't take longer than the others.
    compileHandler(source);
  } catch {
    // The handler throws the same error when it is called.
  }
  return (...args) => callIsolated(source, args);
}

/**
 * Calls a handler and returns its answers, or an empty object if it returns none or throws. Only rethrows
 * `ListNotReady`, so that the caller can repeat the call later.
 */
export function callHandlerForPatch(handler: ServerHandler | undefined, ...args: unknown[]): ValueMap {
  try {
    const patch = handler?.(...args);
    return typeof patch === 'object' && patch !== null && !Array.isArray(patch) ? patch : {};
  } catch (failure) {
    if (failure instanceof ListNotReady) throw failure;
    console.warn(failure);
    return {};
  }
}
