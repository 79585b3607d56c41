/** Deep-freezes a table, so that screens can only change their own copies of its values. */
export function frozen<const T>(table: T): T {
  // Skips React elements if they are already frozen (in development builds), as React still changes objects in them.
  if (typeof table !== 'object' || table === null || Object.isFrozen(table)) return table;
  Object.values(table).forEach(frozen);
  return Object.freeze(table);
}
