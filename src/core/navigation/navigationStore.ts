import {action, makeObservable, observableRef, when} from 'mobx';
import type {OpenRecord} from '@/core/types/records';

/** Moves between the screens of the tree. The shell makes it, since it knows the tree. */
export interface Navigator {
  /** Goes back to an open screen of this name, or opens a new one. Without parameters an open one keeps its own. */
  navigate(routeName: string, params: OpenRecord): void;
  /** Goes back to an open screen of this name and adds to its parameters. */
  returnChoice(routeName: string, params: OpenRecord): void;
  /** Opens a new screen even when one of this name is open. */
  push(routeName: string, params: OpenRecord): void;
  /** Opens a new screen whose own moves leave everything below it open, unless the one in view shows the same record. */
  openOver(routeName: string, params: OpenRecord): void;
  /**
   * Leaves one root entry: the route itself or, when nested, the user's drawer showing it. What a notice or another tab led
   * to only ends: below it stays what the user had begun.
   */
  reset(routeName: string, params: OpenRecord, nested: boolean): void;
  /** Draws a root entry out of sight, so that a reset to it shows it at once. */
  prepare?(routeName: string): void;
  goBack(): void;
}

class NavigationStore {
  navigation: Navigator | '' = '';
  /** The open screen to which a notice has led last: what it shows has changed. */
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

  /** Completes when there is something to move through. */
  async ready() {
    await when(() => this.navigation !== '');
  }
}

/** Holds the navigator of the running app. */
export const navigationStore = new NavigationStore();
