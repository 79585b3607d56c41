import type {RefObject} from 'react';

export interface OpenWindow {
  isHiddenWithScreen: boolean;
  close: () => unknown;
}

/** The open dialogs and sheets, the topmost last. This includes those that are hidden together with their screen. */
export const openWindows: RefObject<OpenWindow>[] = [];
