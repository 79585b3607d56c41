/**
 * Runs inside the isolated engine and calls a handler there. It is a text, since a phone keeps nothing but bytecode of
 * the app's own functions.
 *
 * The handler gets copies of its arguments, each made when it is looked at: the answers of a screen hold the whole
 * postal table, and copying that takes longer than everything else. `read` asks the app for a value, which comes as
 * `sharedValues` writes it; the rows of a table are read column by column.
 */
export const INSIDE = `(function (read, handler, count) {
  const {parse, stringify} = JSON;
  const place = Symbol();

  // The engine can't be interrupted while it walks along a list by itself.
  const make = (list, items, target = list) => {
    if (items.length === 1 && items[0] > 1e6) throw new RangeError('Invalid array length');
    return Reflect.construct(list, items, target);
  };
  globalThis.Array = new Proxy(Array, {construct: make, apply: (list, _self, items) => make(list, items)});

  // Until it is changed or looked at as a whole, a record holds only its place in the table.
  const trapsFor = (get, copyOf) => {
    const whole = (record) => {
      const at = record[place];
      if (at === undefined) return record;
      delete record[place];
      return Object.assign(record, copyOf(at));
    };
    const traps = {get};
    for (const trap of ['set', 'has', 'deleteProperty', 'defineProperty', 'getOwnPropertyDescriptor', 'ownKeys'])
      traps[trap] = (record, ...rest) => Reflect[trap](whole(record), ...rest);
    return traps;
  };

  const readOnce = (id) => {
    const values = new Map();
    return (key) => {
      if (!values.has(key)) values.set(key, copy(parse(read(id, key))));
      return values.get(key);
    };
  };
  const kinds = {
    nothing: () => undefined,
    number: Number,
    date: (time) => new Date(time ?? NaN),
    column: (values) => values,
    list: (items) => items.map(copy),
    record(id, keys) {
      const valueOf = readOnce(id);
      const get = (record, key) => (place in record && keys.includes(key) ? valueOf(key) : record[key]);
      const copyOf = () => Object.fromEntries(keys.map((key) => [key, valueOf(key)]));
      return new Proxy({[place]: 0}, trapsFor(get, copyOf));
    },
    table(id, length) {
      const columnOf = readOnce(id);
      let name;
      let column;
      const get = (row, key) => {
        const at = row[place];
        if (at === undefined || typeof key === 'symbol') return row[key];
        if (key !== name) column = columnOf((name = key));
        return column ? column[at] : row[key];
      };
      const traps = trapsFor(get, (at) => parse(read(id, at)));
      const rows = [];
      for (let at = 0; at < length; at += 1) rows.push(new Proxy({[place]: at}, traps));
      return rows;
    },
  };
  const copy = (value) => (Array.isArray(value) ? kinds[value[0]](...value.slice(1)) : value);

  const args = Array.from({length: count}, (_, at) => copy(parse(read(0, String(at)))));
  return stringify([handler(...args)], function (key) {
    const value = this[key];
    if (value === undefined || typeof value === 'function') return {'#': 'nothing'};
    if (value instanceof Date) return {'#': 'date', value: value.getTime()};
    if (typeof value === 'number' && !Number.isFinite(value)) return {'#': 'number', value: String(value)};
    return value;
  });
})`;
