import type {QuickJSHandle, QuickJSRuntime} from 'quickjs-emscripten-core';
import {INSIDE} from './inside';
import {receivedValue, sharedValues} from './sharedValues';

/** Milliseconds that a handler may take, and how many more it gets for each value that it reads. */
const PATIENCE = 150;
const PATIENCE_TO_READ = 0.15;
const MEMORY = 32 * 1024 * 1024;
/** The engine takes up a multiple of this on the app's own stack. */
const STACK = 64 * 1024;

/** Lists, dates, expressions and so on. Nothing that waits: a handler answers at once. */
const LANGUAGE = {BaseObjects: true, Date: true, Eval: true, RegExp: true, JSON: true, MapSet: true, Proxy: true};

let loading: Promise<void> | undefined;
let runtime: QuickJSRuntime | undefined;
let deadline = 0;

/** Loads the isolated engine. It is as large as the rest of the app, and only some forms need it. */
export function loadEngine(): Promise<void> {
  loading ??= load().catch((failure) => {
    loading = undefined;
    throw failure;
  });
  return loading;
}

async function load() {
  const [{newQuickJSWASMModuleFromVariant}, variant] = await Promise.all([
    import('quickjs-emscripten-core'),
    import('@jitl/quickjs-asmjs-mjs-release-sync'),
  ]);
  const engine = await newQuickJSWASMModuleFromVariant(variant.default);
  runtime = engine.newRuntime({
    interruptHandler: () => Date.now() > deadline,
    memoryLimitBytes: MEMORY,
    maxStackSizeBytes: STACK,
  });
}

/** After a call that broke its limits the engine's own state can't be relied on: the next call gets a new one. */
function renew() {
  runtime = undefined;
  loading = undefined;
  loadEngine().catch(() => {});
}

/**
 * Calls a function, given as its source, with copies of the arguments, and gives a copy of its result. Each call has a
 * world of its own, which holds the language and nothing else. Fails when the function fails or breaks its limits.
 */
export function callIsolated(source: string, args: readonly unknown[]): unknown {
  if (!runtime) throw new Error('The engine for handlers is not ready.');
  deadline = Date.now() + PATIENCE;
  let answer: {text: string} | {error: unknown};
  try {
    answer = run(runtime, source, args);
  } catch (failure) {
    renew();
    throw failure;
  }
  if ('text' in answer) return receivedValue(answer.text);
  const {name, message} = Object(answer.error) as Partial<Error>;
  if (name === 'InternalError') renew();
  throw new Error(`The handler failed: ${message ?? answer.error}`);
}

function run(world: QuickJSRuntime, source: string, args: readonly unknown[]): {text: string} | {error: unknown} {
  const context = world.newContext({intrinsics: LANGUAGE});
  const held: QuickJSHandle[] = [];
  const hold = (handle: QuickJSHandle) => {
    held.push(handle);
    return handle;
  };
  const value = (result: ReturnType<typeof context.evalCode>) => hold(result.error ?? result.value);
  try {
    const handler = context.evalCode(source);
    const call = value(context.evalCode(INSIDE));
    if (handler.error) return {error: context.dump(value(handler))};
    const share = sharedValues(args);
    const read = context.newFunction('read', (id, key) => {
      const {text, size} = share(context.getNumber(id), context.dump(key));
      deadline += size * PATIENCE_TO_READ;
      return context.newString(text);
    });
    const result = context.callFunction(
      call,
      context.undefined,
      hold(read),
      value(handler),
      hold(context.newNumber(args.length)),
    );
    const answer = context.dump(value(result));
    return result.error ? {error: answer} : {text: answer};
  } finally {
    for (const handle of held) handle.dispose();
    context.dispose();
  }
}
