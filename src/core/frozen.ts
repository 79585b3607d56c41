/** Freezes a table and everything in it, so that screens can't change it. */
export function frozen<const T>(table: T): T {
  // Leaves frozen objects as they are, including their contents. In development builds, React freezes its elements, but
  // still changes objects in them.
  if (typeof table !== 'object' || table === null || Object.isFrozen(table)) return table;
  Object.values(table).forEach(frozen);
  return Object.freeze(table);
}
