import {action, observable} from 'mobx';

/** Number of visible loading cards. */
const shownCount = observable.box(0);

/** Whether a loading card is visible. Each `Spinner` is hidden during that time. */
export const isLoadingCardShown = () => shownCount.get() > 0;

/** Counts a loading card that has appeared. Returns a function that has to be called when it disappears. */
export const registerLoadingCard = action(() => {
  shownCount.set(shownCount.get() + 1);
  return action(() => shownCount.set(shownCount.get() - 1));
});
