import {makeAutoObservable, observableRef} from 'mobx';
import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {startReadingTimer} from '@/core/startReadingTimer';

const SHOWN_MS = 2000;

/**
 * The message of the drop-down alert, and the windows that can display it: the app's, and one for each open dialog or
 * sheet. Only the topmost window displays the message.
 */
class AlertLayers {
  message: FlashMessage | null = null;
  layers: symbol[] = [];
  private cancelHiding?: () => void;

  constructor() {
    makeAutoObservable<this, 'cancelHiding'>(this, {
      message: observableRef,
      layers: observableRef,
      cancelHiding: false,
    });
  }

  show(message: FlashMessage) {
    this.cancelHiding?.();
    this.message = {...message};
    this.cancelHiding = startReadingTimer(() => this.hide(), SHOWN_MS);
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
