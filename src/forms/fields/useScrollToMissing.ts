import {type RefObject, useRef, useState} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {PADDING} from '@/components/layout';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {entryKey} from '@/core/forms/fields';
import type {Missing} from '@/core/forms/missing';
import {normalize} from '@/core/scaling';
import type {FormField} from '@/core/types/form';
import type {PartViews} from '@/kit/base/partViews';
import {measureTops} from '@/platform/measureTops';

/** Up to this distance from the top of its card, an entry is shown together with the card's title. */
const TITLE_HEIGHT = normalize(80);

/** An answer that is missing, and where the form asks for it. */
export interface MissingAnswer extends Partial<Missing> {
  /** What its card is known by among the form's places. */
  card?: unknown;
}

interface ScrollOptions {
  /** The first missing answer. */
  missing?: MissingAnswer;
  /** The page, if it is rendered by a component above the form. */
  page?: RefObject<ScrollViewInstance | null>;
}

/** Scrolls a page to the first answer that its form lacks, and tells the user what is missing. */
export function useScrollToMissing({missing, page: outerPage}: ScrollOptions) {
  const ownPage = useRef<ScrollViewInstance>(null);
  const page = outerPage ?? ownPage;
  const [partViews] = useState((): PartViews => new Map());

  const scrollTo = async ({card, entry}: MissingAnswer) => {
    const cardView = partViews.get(card);
    // Flat forms render copies of their entries, and register them by name.
    const entryView = partViews.get(entry) ?? partViews.get(entry && entryKey(entry));
    const views = [cardView, entryView].filter((view) => view !== undefined);
    if (!page.current || views.length === 0) return;

    const [top, entryTop = top] = await measureTops(page.current, views);
    // The first entries of a card are shown together with its title.
    const isBelowTitle = entryTop - top > TITLE_HEIGHT;
    page.current?.scrollTo({y: (isBelowTitle ? entryTop : top) - PADDING, animated: true});
  };

  return {
    /** The ref for the page. */
    page,
    /** The views of the form's parts, for the form to fill in. */
    partViews: partViews,
    /** Scrolls to a field. */
    scrollToField(ref: string) {
      const entry = ([...partViews.keys()] as FormField[]).find((part) => entryKey(part) === ref);
      if (entry) void scrollTo({entry});
    },
    /** Leads the user to the missing answer. Returns whether there is one. */
    showMissing() {
      if (!missing) return false;
      void scrollTo(missing);
      if (missing.why) openFlashMessage(missing.why);
      return true;
    },
  };
}
