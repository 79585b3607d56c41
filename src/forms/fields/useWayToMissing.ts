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

/** A card's first fields begin below its title, which stays in sight with them. */
const TITLE = normalize(80);

/** An answer that is missing, and where the form asks for it. */
export interface MissingAnswer extends Partial<Missing> {
  /** What its card is known by among the form's places. */
  card?: unknown;
}

interface Way {
  /** The first one. */
  missing?: MissingAnswer;
  /** The page, where it is drawn before its form. */
  page?: RefObject<ScrollViewInstance | null>;
}

/** Scrolls a page to the first answer that its form lacks, and tells what it is. */
export function useWayToMissing({missing, page: given}: Way) {
  const own = useRef<ScrollViewInstance>(null);
  const page = given ?? own;
  const [places] = useState((): PartViews => new Map());

  const scrollTo = async ({card, entry}: MissingAnswer) => {
    // Flat forms are drawn from copies, so their entries are known by name.
    const views = [card, entry, entry && entryKey(entry)].flatMap((part) => places.get(part) ?? []);
    if (!page.current || !views.length) return;
    const [first, last = first] = await measureTops(page.current, views);
    page.current?.scrollTo({y: (last - first > TITLE ? last : first) - PADDING, animated: true});
  };
  return {
    /** For the page. */
    page,
    /** For the form. */
    places,
    /** Brings a field into sight. */
    show(ref: string) {
      const entry = ([...places.keys()] as FormField[]).find((part) => entryKey(part) === ref);
      if (entry) void scrollTo({entry});
    },
    /** Tells whether there is one. */
    showMissing() {
      if (!missing) return false;
      void scrollTo(missing);
      if (missing.why) openFlashMessage(missing.why);
      return true;
    },
  };
}
