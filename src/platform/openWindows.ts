import type {RefObject} from 'react';

export interface OpenWindow {
  isHiddenWithScreen: boolean;
  close: () => unknown;
}

/** The open dialogs and sheets, the topmost last. One that is hidden together with its screen keeps its place. */
export const openWindows: RefObject<OpenWindow>[] = [];
