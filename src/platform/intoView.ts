import type {HostInstance, ScrollViewInstance} from 'react-native';

type Part = NonNullable<HostInstance['parentElement']>;

const isPage = (part: Part): part is ScrollViewInstance => 'scrollTo' in part;

/** Returns the closest scroll view that contains a view, or `null`. */
export function findScrollView(view?: HostInstance | null) {
  let page = view?.parentElement ?? null;
  while (page && !isPage(page)) page = page.parentElement;
  return page;
}

/**
 * Scrolls down until a view is completely visible, with `room` points below it. If the view is too tall for that,
 * scrolls to its top.
 */
export function scrollDownToShowView(view: HostInstance | null, room: number) {
  const page = findScrollView(view);
  if (!view || !page) return;
  const viewBox = view.getBoundingClientRect();
  const pageBox = page.getBoundingClientRect();
  const hidden = Math.min(viewBox.bottom + room - pageBox.bottom, viewBox.top - pageBox.top);
  if (hidden > 0) page.scrollTo({y: page.scrollTop + hidden});
}
