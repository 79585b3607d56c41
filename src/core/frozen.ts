/** Deep-freezes a table, so that screens can only change their own copies of its values. */
export function frozen<const T>(table: T): T {
  // Skips frozen objects. In development builds, these include React elements, in which React still changes some
  // objects.
  if (typeof table !== 'object' || table === null || Object.isFrozen(table)) return table;
  Object.values(table).forEach(frozen);
  return Object.freeze(table);
}
