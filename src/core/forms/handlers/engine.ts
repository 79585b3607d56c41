import type {QuickJSContext, QuickJSHandle} from 'quickjs-emscripten-core';
import {delay} from '@/core/clock';
import {ENGINE_SCRIPT} from './engineScript';
import {deserializeFromEngine, serializeForEngine, serializeTable} from './serialization';

/** Milliseconds that a handler may take, and how many more it gets for each row of the long lists. */
const BASE_TIME_LIMIT = 150;
const TIME_LIMIT_PER_ROW = 0.1;
/**
 * A search of the kind that handlers do, and the milliseconds up to which that patience is enough. Where it takes
 * longer, handlers get as many times more; up to a limit, since a phone may sleep in the middle of it.
 */
const BENCHMARK = 'Array.from({length: 100}, (_, code) => ({code})).filter(({code}) => code === 1)';
const BENCHMARK_TIME = 10;
const MAX_SLOWNESS = 10;
const MEMORY_LIMIT = 32 * 1024 * 1024;
/** The engine takes up a multiple of this on the app's own stack. */
const STACK_LIMIT = 64 * 1024;

/** Lists, dates, expressions and so on. Nothing that waits: a handler answers at once. */
const INTRINSICS = {
  BaseObjects: true,
  Date: true,
  Eval: true,
  StringNormalize: true,
  RegExp: true,
  JSON: true,
  MapSet: true,
  Proxy: true,
};

/**
 * Lists from this length on stay in the engine, since a phone needs seconds to copy the postal table; and so do those
 * that were copied ahead, such as a form with its many fields.
 */
const LONG_LIST_LENGTH = 100;
/** So many rows may stay: more than one postal table would take up a lot of memory. */
const MAX_ROWS = 10_000;
/** While the screen is in use rows are copied a few at a time, for some milliseconds between pauses. */
const CHUNK_ROWS = 25;
const MAX_BLOCKING_TIME = 20;
const PAUSE_TIME = 8;

type List = readonly unknown[];

/** The engine as every call finds it: with the long lists and without a trace of earlier calls. */
interface Engine {
  context: QuickJSContext;
  script: QuickJSHandle;
  memory: {buffer: ArrayBufferLike};
  /** What the memory holds before the first list, and when a call begins. */
  emptyImage: Uint8Array;
  image: Uint8Array;
  /** What the memory holds now: as a call finds it, with rows that the image lacks, or with what a call has left. */
  state: 'clean' | 'fuller' | 'used';
  /** The long lists, and how many rows of each are there. */
  copiedRows: Map<List, number>;
}

/** Lists of which rows are being copied while the screen is in use. */
const pendingLists = new Set<List>();

/** A handler has looked into a list that isn't copied yet. It can be called again with the same arguments. */
export class ListNotReady extends Error {}

/** By which number the engine knows a list. */
const listNumbers = new WeakMap<List, number>();
let lastNumber = 0;

/** For lists that came once more, as the postal table does with every form, the one that the engine knows. */
const knownCopies = new WeakMap<List, List>();

let loading: Promise<void> | undefined;
let engine: Engine | undefined;
let deadline = Number.POSITIVE_INFINITY;
/** How many times the usual patience handlers get on this phone. */
let slowness = 1;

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
  const quickJs = await newQuickJSWASMModuleFromVariant(variant.default);
  const runtime = quickJs.newRuntime({
    interruptHandler: () => Date.now() > deadline,
    memoryLimitBytes: MEMORY_LIMIT,
    maxStackSizeBytes: STACK_LIMIT,
  });
  const context = runtime.newContext({intrinsics: INTRINSICS});
  const script = context.unwrapResult(context.evalCode(ENGINE_SCRIPT));
  slowness = measureSlowness(context);
  const memory = quickJs.getWasmMemory();
  const emptyImage = new Uint8Array(memory.buffer).slice();
  engine = {context, script, memory, emptyImage, image: emptyImage, state: 'clean', copiedRows: new Map()};
}

function measureSlowness(context: QuickJSContext): number {
  const start = Date.now();
  context.unwrapResult(context.evalCode(BENCHMARK)).dispose();
  return Math.min(Math.max((Date.now() - start) / BENCHMARK_TIME, 1), MAX_SLOWNESS);
}

/** After a call that broke out of the engine's own error handling its state can't be relied on: it is loaded anew. */
function reloadEngine() {
  loading = undefined;
  engine = undefined;
  loadEngine().catch(() => {});
}

function requireEngine(): Engine {
  if (!engine) throw new Error('The engine for handlers is not ready.');
  return engine;
}

/** Undoes what a call has left in the engine. */
function undoCallEffects(used: Engine) {
  deadline = Number.POSITIVE_INFINITY;
  if (used.state !== 'used') return;
  new Uint8Array(used.memory.buffer).set(used.image);
  used.state = 'clean';
}

/** Keeps the rows that were added, for every call to come. This takes as long as adding many of them. */
function saveImage(from: Engine) {
  if (from.state !== 'fuller') return;
  const now = new Uint8Array(from.memory.buffer);
  if (from.image !== from.emptyImage && now.length === from.image.length) from.image.set(now);
  else from.image = now.slice();
  from.state = 'clean';
}

function getListNumber(list: List): number {
  const number = listNumbers.get(list) ?? ++lastNumber;
  listNumbers.set(list, number);
  return number;
}

/** The long list that the engine holds with the same rows, if there is one. */
function findKnownList(given: List): List {
  const list = knownCopies.get(given) ?? given;
  const {copiedRows} = requireEngine();
  if (list.length < LONG_LIST_LENGTH || copiedRows.has(list)) return list;
  const isTwin = (held: List) => held.length === list.length && JSON.stringify(held) === JSON.stringify(list);
  const twin = [...copiedRows.keys()].find(isTwin);
  if (twin) knownCopies.set(given, twin);
  return twin ?? list;
}

/** Forgets all lists when there is no room for new ones beside them. */
function makeRoom(wanted: readonly List[]) {
  const full = requireEngine();
  if (wanted.every((list) => full.copiedRows.has(list))) return;
  const rows = [...new Set([...full.copiedRows.keys(), ...wanted])].reduce((sum, list) => sum + list.length, 0);
  if (rows <= MAX_ROWS || !full.copiedRows.size) return;
  full.image = full.emptyImage;
  full.state = 'used';
  full.copiedRows.clear();
}

/** Copies rows of a list that aren't in the engine yet. False when there are none. */
function copyRows(list: List, most = list.length): boolean {
  const to = requireEngine();
  const {context, script, copiedRows} = to;
  const rows = copiedRows.get(list) ?? 0;
  if (rows >= list.length) return false;
  const next = list.slice(rows, rows + most);
  undoCallEffects(to);
  const texts = serializeTable(next) ?? [serializeForEngine(next, () => undefined)];
  const copies = texts.map((text) => context.newString(text));
  context.unwrapResult(context.callMethod(script, 'add', [context.newNumber(getListNumber(list)), ...copies]));
  to.state = 'fuller';
  copiedRows.set(list, rows + next.length);
  return true;
}

/**
 * Copies lists before the first handler is called with them, piece by piece, so that the screen isn't held up. Until
 * then only those calls fail, with `NotYet`, that look into them. Calls know a list again as long as it is the same
 * one: a changed list has to be a new one.
 */
export async function preloadLists(...given: List[]) {
  await loadEngine();
  const wanted = given.map(findKnownList);
  for (const list of wanted) pendingLists.add(list);
  try {
    makeRoom(wanted);
    let start = 0;
    for (const list of wanted) {
      do {
        if (Date.now() - start > MAX_BLOCKING_TIME) {
          await delay(PAUSE_TIME);
          start = Date.now();
        }
      } while (copyRows(list, CHUNK_ROWS));
      pendingLists.delete(list);
    }
    saveImage(requireEngine());
  } finally {
    for (const list of wanted) pendingLists.delete(list);
  }
}

/**
 * Calls a function, given as its source, with copies of the arguments, and returns a copy of its result. Each call finds
 * the language and its arguments, and nothing else. Throws if the function throws or exceeds its limits, and `NotYet` if
 * it needs a list that is still being copied.
 */
export function callIsolated(source: string, args: List): unknown {
  const {text, longLists} = writeArguments(args);
  makeRoom(longLists);
  const missing = longLists.filter((list) => pendingLists.has(list));
  for (const list of longLists) if (!pendingLists.has(list)) copyRows(list);
  undoCallEffects(requireEngine());
  saveImage(requireEngine());

  const rows = longLists.reduce((sum, list) => sum + list.length, 0);
  deadline = Date.now() + (BASE_TIME_LIMIT + rows * TIME_LIMIT_PER_ROW) * slowness;
  const outcome = run(source, text, JSON.stringify(missing.map(getListNumber)));
  if ('error' in outcome) {
    const {message} = Object(outcome.error) as Partial<Error>;
    throw new Error(`The handler failed: ${message ?? String(outcome.error)}`);
  }
  // The function has looked into a missing list.
  if (!outcome.text) throw new ListNotReady();
  return deserializeFromEngine(outcome.text);
}

/** Writes arguments for the engine. Long lists are replaced by their numbers, as they stay in the engine. */
function writeArguments(args: List) {
  const longLists = new Set<List>();
  const text = serializeForEngine(args, (found) => {
    const list = knownCopies.get(found) ?? found;
    if (list.length < LONG_LIST_LENGTH && !listNumbers.has(list)) return undefined;
    longLists.add(list);
    return getListNumber(list);
  });
  return {text, longLists: [...longLists]};
}

/** Runs a function in the engine, which is reloaded if it breaks. */
function run(source: string, ...args: string[]): {text: string} | {error: unknown} {
  const engine = requireEngine();
  const {context, script} = engine;
  engine.state = 'used';
  try {
    const handler = context.evalCode(source);
    if (handler.error) return {error: context.dump(handler.error)};
    const result = context.callMethod(script, 'call', [handler.value, ...args.map((text) => context.newString(text))]);
    return result.error ? {error: context.dump(result.error)} : {text: context.dump(result.value)};
  } catch (failure) {
    reloadEngine();
    throw failure;
  }
}
