/** The routes that have no screen yet. */
export const notBuilt = [] as const;
