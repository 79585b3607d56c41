import type {RefObject} from 'react';

export interface OpenWindow {
  isHiddenWithScreen: boolean;
  close: () => unknown;
}

/** The open dialogs and sheets, the topmost last. Includes those that are hidden because their screen is covered. */
export const openWindows: RefObject<OpenWindow>[] = [];
