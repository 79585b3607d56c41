/** Changes fields of a record. Unlike with `Object.assign`, the compiler checks the new values. */
export const assignFields = <T extends object>(record: T, changes: Partial<NoInfer<T>>): T =>
  Object.assign(record, changes);
