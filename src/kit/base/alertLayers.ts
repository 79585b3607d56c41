import {makeAutoObservable, observableRef} from 'mobx';
import type {FlashMessage} from '@/core/alert/dropDownHolder';

const SHOWN = 2000;

/**
 * The alert lies over everything, also over the dialogs that stand in windows of their own. Each window has a place
 * for it, and the one on top draws it. So a message that came with the closing of a dialog outlives the dialog.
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
    this.timer = setTimeout(() => this.hide(), SHOWN);
  }

  hide() {
    this.message = null;
  }

  /** Adds a window on top and gives the way to take it away. */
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
