import {makeAutoObservable, observableRef} from 'mobx';
import type {FlashMessage} from '@/core/alert/dropDownHolder';

const SHOWN_MS = 2000;

/**
 * State of the drop-down alert, which is displayed above everything else, including dialogs. Each dialog has its own
 * window, so each window renders a `DropDownAlert`, and the topmost one shows the message. When a dialog closes, the
 * window below it shows the message instead.
 */
class AlertLayers {
  message: FlashMessage | null = null;
  layers: symbol[] = [];
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'timer'>(this, {message: observableRef, layers: observableRef, timer: false});
  }

  show(message: FlashMessage) {
    clearTimeout(this.timer);
    this.message = {...message};
    this.timer = setTimeout(() => this.hide(), SHOWN_MS);
  }

  hide() {
    this.message = null;
  }

  /** Adds a window on top. Returns a function that removes it. */
  add(layer: symbol) {
    this.layers = [...this.layers, layer];
    return () => this.remove(layer);
  }

  private remove(layer: symbol) {
    this.layers = this.layers.filter((other) => other !== layer);
  }

  isTop(layer: symbol) {
    return this.layers.at(-1) === layer;
  }
}

export const alertLayers = new AlertLayers();
