import {action, observable} from 'mobx';

/** Number of visible loading cards. */
const shownCount = observable.box(0);

/** Whether a loading card is visible. Each `Spinner` is then hidden. */
export const isLoadingCardShown = () => shownCount.get() > 0;

/** Registers a loading card that has appeared. Call the returned function when the card disappears. */
export const registerLoadingCard = action(() => {
  shownCount.set(shownCount.get() + 1);
  return action(() => shownCount.set(shownCount.get() - 1));
});
