import type {HostInstance, ScrollViewInstance} from 'react-native';

type Part = NonNullable<HostInstance['parentElement']>;

const isPage = (part: Part): part is ScrollViewInstance => 'scrollTo' in part;

/** What scrolls around a view. */
export function findScrollView(view?: HostInstance | null) {
  let page = view?.parentElement ?? null;
  while (page && !isPage(page)) page = page.parentElement;
  return page;
}

/** Scrolls down until a view shows whole, with room below it; a higher one from its top on. */
export function scrollViewIntoSight(view: HostInstance | null, room: number) {
  const page = findScrollView(view);
  if (!view || !page) return;
  const part = view.getBoundingClientRect();
  const seen = page.getBoundingClientRect();
  const hidden = Math.min(part.bottom + room - seen.bottom, part.top - seen.top);
  if (hidden > 0) page.scrollTo({y: page.scrollTop + hidden});
}
