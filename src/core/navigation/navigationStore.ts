import {action, makeObservable, observableRef, when} from 'mobx';
import type {OpenRecord} from '@/core/types/records';

/** Navigates between the screens. The shell provides it, as it knows the navigation tree. */
export interface Navigator {
  /** Returns to an open screen of this name, or opens a new one. Without parameters, an open screen keeps its own. */
  navigate(routeName: string, params: OpenRecord): void;
  /** Returns to an open screen of this name, and adds `params` to its parameters. */
  returnChoice(routeName: string, params: OpenRecord): void;
  /** Opens a new screen, even if one of this name is open. */
  push(routeName: string, params: OpenRecord): void;
  /**
   * Opens a new screen on top, unless the visible one shows the same record. Navigating on from the new screen closes
   * nothing below it.
   */
  openOver(routeName: string, params: OpenRecord): void;
  /**
   * Replaces all screens by one root entry: the route itself or, with `nested`, the user's drawer with the route open
   * in it. With `nested`, if a notification or another tab has led to the current screens, only these are closed.
   */
  reset(routeName: string, params: OpenRecord, nested: boolean): void;
  /** Renders a root entry in advance, hidden, so that `reset` can show it at once. */
  prepare?(routeName: string): void;
  goBack(): void;
}

class NavigationStore {
  navigation: Navigator | '' = '';
  /**
   * `screen` is the key of the route to which a notification, or the end of a task, has led. If the screen was already
   * open, it reloads its data.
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
