/** The open dialogs and how each is closed, the topmost last. One that waits aside for its screen keeps its place. */
export const openWindows: {isAside: boolean; close: () => unknown}[] = [];
