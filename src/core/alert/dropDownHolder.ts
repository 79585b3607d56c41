import {action, makeObservable, observableRef} from 'mobx';

/** A short notice at the top of the screen. */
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

/** Holds the app's one drop-down alert. */
export const dropDownHolder = new DropDownHolder();

export const openFlashMessage = (message: FlashMessage) => dropDownHolder.getDropDown()?.(message);

/** Tells in one alert why choices came back corrected. Without a reason it shows nothing. */
export const openWarnings = ([header, ...more]: readonly string[]) =>
  header && openFlashMessage({type: 'warn', header, desc: more.join('\n')});
