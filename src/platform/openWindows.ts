/** How each open dialog is closed, the topmost last. */
export const openWindows: (() => void)[] = [];
