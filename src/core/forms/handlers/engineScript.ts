/**
 * Source code that runs inside the sandboxed JavaScript engine, where it stores lists and calls the handlers. It is a
 * string, because on phones the app's own functions exist only as bytecode, without their source code.
 * `serialization.ts` defines the format of the values that are exchanged.
 */
export const ENGINE_SCRIPT = `(function () {
  const {parse, stringify} = JSON;
  const {apply} = Reflect;

  // The engine can't be interrupted while an array method runs, so array methods reject very long arrays.
  // The exceptions are the constructor, and methods that handlers may call for every row of a table.
  const unguarded = ['constructor', 'at', 'includes', 'indexOf', 'push', 'pop'];
  for (const name of Object.getOwnPropertyNames(Array.prototype)) {
    const method = Array.prototype[name];
    if (typeof method !== 'function' || unguarded.includes(name)) continue;
    Array.prototype[name] = function (...args) {
      if (this.length > 1e6) throw new RangeError('The list is too long.');
      return apply(method, this, args);
    };
  }

  const lists = [];
  // The numbers of the lists that are still being copied into the engine. Handlers receive pendingList instead of them.
  let pendingNumbers = [];
  let hasReadPendingList = false;
  const pendingList = new Proxy([], new Proxy({}, {
    get() {
      hasReadPendingList = true;
      throw new Error('The list is still being copied.');
    },
  }));
  const deserialize = (value) => {
    if (typeof value !== 'object' || value === null) return value;
    switch (value['#']) {
      case 'nothing': return undefined;
      case 'date': return new Date(Number(value.value));
      case 'number': return Number(value.value);
      case 'list': return pendingNumbers.includes(value.value) ? pendingList : lists[value.value];
    }
    for (const key of Object.keys(value)) value[key] = deserialize(value[key]);
    return value;
  };
  const read = (text) => (text.includes('{"#":') ? deserialize(parse(text)) : parse(text))[0];

  // Generates a function that creates the rows of a list with object literals, which is the fastest way.
  const rowCreators = {};
  const generateRowCreator = (keys) => {
    const fields = parse(keys).map(stringify).map((key) => key + ': texts[next++] || row[' + key + ']');
    return Function('list', 'texts', 'let next = 0, row; while (next < texts.length) list.push(row = {' + fields + '});');
  };

  return {
    add(number, rows, keys) {
      const list = (lists[number] ??= []);
      if (keys) (rowCreators[keys] ??= generateRowCreator(keys))(list, rows.split('\\n'));
      else for (const row of read(rows)) list.push(row);
    },
    call(handler, args, pending) {
      pendingNumbers = parse(pending);
      try {
        const result = stringify([handler(...read(args))], function (key) {
          const value = this[key];
          if (value === undefined || typeof value === 'function') return {'#': 'nothing'};
          if (value instanceof Date) return {'#': 'date', value: String(value.getTime())};
          if (typeof value === 'number' && !Number.isFinite(value)) return {'#': 'number', value: String(value)};
          return value;
        });
        if (!hasReadPendingList) return result;
      } catch (failure) {
        if (!hasReadPendingList) throw failure;
      }
      return '';
    },
  };
})()`;
