import {action, makeObservable, observableRef} from 'mobx';

/** A short message at the top of the screen. */
export interface FlashMessage {
  type: 'success' | 'warn';
  header: string;
  desc?: string;
}

export type DropDown = (message: FlashMessage) => void;

class DropDownHolder {
  dropDown: DropDown | null = null;

  constructor() {
    makeObservable(this, {dropDown: observableRef, setDropDown: action});
  }

  setDropDown(dropDown: DropDown | null) {
    this.dropDown = dropDown;
  }

  getDropDown() {
    return this.dropDown;
  }
}

/** A container for the function that shows messages in the drop-down alert. */
export const dropDownHolder = new DropDownHolder();

export const openFlashMessage = (message: FlashMessage) => dropDownHolder.getDropDown()?.(message);

/** Shows several warnings in a single alert. The first one is its header. Does nothing if there are none. */
export const showWarnings = ([header, ...details]: readonly string[]) =>
  header && openFlashMessage({type: 'warn', header, desc: details.join('\n')});
