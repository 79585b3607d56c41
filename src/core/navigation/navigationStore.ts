import {action, makeObservable, observable, when} from 'mobx';
import type {OpenRecord} from '@/core/types/records';

/** Moves between the screens of the tree. The shell makes it, since it knows the tree. */
export interface Navigator {
  /** Goes back to an open screen of this name and merges the parameters, or opens a new one. */
  navigate(routeName: string, params: OpenRecord): void;
  /** Opens a new screen even when one of this name is open. */
  push(routeName: string, params: OpenRecord): void;
  /** Leaves one root entry: the route itself or, when nested, the user's drawer showing it. */
  reset(routeName: string, params: OpenRecord, nested: boolean): void;
  /** Draws a root entry out of sight, so that a reset to it shows it at once. */
  prepare?(routeName: string): void;
  goBack(): void;
}

class NavigationStore {
  navigation: Navigator | '' = '';

  constructor() {
    makeObservable(this, {navigation: observable.ref, setNavigation: action});
  }

  setNavigation(navigation: Navigator) {
    this.navigation = navigation;
  }

  /** Completes when there is something to move through. */
  async ready() {
    await when(() => this.navigation !== '');
  }
}

/** Holds the navigator of the running app. */
export const navigationStore = new NavigationStore();
