/** Freezes a table and everything in it, so that screens can't change it. */
export function frozen<const T>(table: T): T {
  // Skips frozen objects and their contents. In development builds, React elements are frozen, but React still changes
  // objects in them.
  if (typeof table !== 'object' || table === null || Object.isFrozen(table)) return table;
  Object.values(table).forEach(frozen);
  return Object.freeze(table);
}
