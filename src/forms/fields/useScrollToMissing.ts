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

/** Height of a card's title. For a field directly below it, the form scrolls to the title, so that both are visible. */
const TITLE_HEIGHT = normalize(80);

/** A missing answer and its place in the form. */
export interface MissingAnswer extends Partial<Missing> {
  /** The key of the field's card in `partViews`. */
  card?: unknown;
}

interface ScrollOptions {
  /** The first missing answer. */
  missing?: MissingAnswer;
  /** Ref of the scroll view around the form, if a parent component renders it. */
  scrollView?: RefObject<ScrollViewInstance | null>;
}

/** Provides functions that scroll to the first missing answer of a form, or to a given field. */
export function useScrollToMissing({missing, scrollView: outerScrollView}: ScrollOptions) {
  const ownScrollView = useRef<ScrollViewInstance>(null);
  const scrollView = outerScrollView ?? ownScrollView;
  const [partViews] = useState((): PartViews => new Map());

  const scrollTo = async ({card, entry}: MissingAnswer) => {
    const cardView = partViews.get(card);
    // In forms without sections, the views are keyed by `entryKey`, as the rendered fields may be copies.
    const entryView = partViews.get(entry) ?? partViews.get(entry && entryKey(entry));
    const views = [cardView, entryView].filter((view) => view !== undefined);
    if (!scrollView.current || views.length === 0) return;

    const [top, entryTop = top] = await measureTops(scrollView.current, views);
    const isBelowTitle = entryTop - top > TITLE_HEIGHT;
    scrollView.current?.scrollTo({y: (isBelowTitle ? entryTop : top) - PADDING, animated: true});
  };

  return {
    /** Ref for the scroll view around the form. */
    scrollView,
    /** The views of the form's cards and fields. Pass this map to the form, which fills it. */
    partViews,
    /** Scrolls to the field with the given `ref`. Only for forms with sections. */
    scrollToField(ref: string) {
      const entry = ([...partViews.keys()] as FormField[]).find((part) => entryKey(part) === ref);
      if (entry) void scrollTo({entry});
    },
    /** Scrolls to the first missing answer and shows a message about it. Returns `false` if no answer is missing. */
    showMissing() {
      if (!missing) return false;
      void scrollTo(missing);
      if (missing.why) openFlashMessage(missing.why);
      return true;
    },
  };
}
