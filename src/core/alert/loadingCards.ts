import {action, observable} from 'mobx';

/** How many loading cards the user sees. */
const shownCount = observable.box(0);

/** Whether a loading card tells that the user has to wait. Nothing else tells it meanwhile. */
export const isLoadingCardShown = () => shownCount.get() > 0;

/** Takes note of a card that shows. What it gives is to be called when the card has gone. */
export const countLoadingCard = action(() => {
  shownCount.set(shownCount.get() + 1);
  return action(() => shownCount.set(shownCount.get() - 1));
});
