/** Deep-freezes a table, so that screens can only change their own copies of its values. */
export function frozen<const T>(table: T): T {
  // Skips objects that are already frozen, with everything in them. In development builds, these include React
  // elements, which contain objects that React still changes.
  if (typeof table !== 'object' || table === null || Object.isFrozen(table)) return table;
  Object.values(table).forEach(frozen);
  return Object.freeze(table);
}
