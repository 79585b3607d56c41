import {action, makeObservable, observableRef, when} from 'mobx';
import type {OpenRecord} from '@/core/types/records';

/** Functions that navigate between the screens. Implemented by `rootNavigator` in `src/shell`. */
export interface Navigator {
  /** Returns to an open screen of this name, or opens a new one. Without parameters, an open screen keeps its own. */
  navigate(routeName: string, params: OpenRecord): void;
  /** Returns to an open screen of this name, and adds `params` to its parameters. */
  returnChoice(routeName: string, params: OpenRecord): void;
  /** Opens a new screen, even if one of this name is open. */
  push(routeName: string, params: OpenRecord): void;
  /** Opens a screen on top of the user's current work, unless the visible screen already shows the same record. */
  openOver(routeName: string, params: OpenRecord): void;
  /**
   * Opens a screen and closes all others. Set `nested` if the screen is on a tab. In this case, work that the user has
   * interrupted, for example to open a notification, stays open.
   */
  reset(routeName: string, params: OpenRecord, nested: boolean): void;
  /** Renders a screen of the root stack in advance, hidden, so that `reset` can show it at once. */
  prepare?(routeName: string): void;
  goBack(): void;
}

class NavigationStore {
  navigation: Navigator | '' = '';
  /**
   * Contains the route key of the screen that `openOver` last opened or returned to. `useOnReopened` watches it, so
   * that the screen can reload its data if it was already open.
   */
  lastNotification: {readonly screen?: string} = {};

  constructor() {
    makeObservable(this, {
      navigation: observableRef,
      setNavigation: action,
      lastNotification: observableRef,
      notifyScreen: action,
    });
  }

  setNavigation(navigation: Navigator) {
    this.navigation = navigation;
  }

  notifyScreen(screen?: string) {
    this.lastNotification = {screen};
  }

  /** Resolves when there is a navigator. */
  async ready() {
    await when(() => this.navigation !== '');
  }
}

/** Holds the navigator of the running app. */
export const navigationStore = new NavigationStore();
