/** Deep-freezes a table, so that screens can only change their own copies of its values. */
export function frozen<const T>(table: T): T {
  // Skips frozen objects and everything in them. React elements are already frozen in development builds, but contain
  // objects that React still changes.
  if (typeof table !== 'object' || table === null || Object.isFrozen(table)) return table;
  Object.values(table).forEach(frozen);
  return Object.freeze(table);
}
