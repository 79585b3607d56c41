import type {HostInstance} from 'react-native';

/**
 * Scrolls down until a view is completely visible, with `room` points below it. If the view is too tall for that,
 * scrolls to its top.
 */
export function scrollDownToShowView(view: HostInstance | null, room: number) {
  const element = view as unknown as HTMLElement | null;
  let page = element?.parentElement;
  while (page && !/auto|scroll/.test(getComputedStyle(page).overflowY)) page = page.parentElement;
  if (!element || !page) return;
  const viewBox = element.getBoundingClientRect();
  const pageBox = page.getBoundingClientRect();
  const hidden = Math.min(viewBox.bottom + room - pageBox.bottom, viewBox.top - pageBox.top);
  if (hidden > 0) page.scrollBy({top: hidden, behavior: 'smooth'});
}
