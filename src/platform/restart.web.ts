/** A browser's window keeps the sizes with which the page was opened. */
export const restartWhenRefolded = (_keep: () => Promise<unknown>) => {};
export const isRestart = async () => false;
