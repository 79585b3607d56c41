import {type RefObject, useRef, useState} from 'react';
import type {LayoutChangeEvent, ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import {type FlashMessage, openFlashMessage} from '@/core/alert/dropDownHolder';
import {normalize} from '@/core/scaling';
import type {Heights} from '@/kit/base/heights';

/** A section's first fields begin below its title, which stays in sight with them. */
const TITLE = normalize(80);

/** An answer that is missing. */
export interface MissingAnswer {
  /** Where the form asks for it, from the section down to the field, by what their heights are noted under. */
  path: readonly unknown[];
  /** Tells the user. */
  why?: FlashMessage;
}

interface Way {
  /** The first one. */
  missing?: MissingAnswer;
  /** The page, where it is drawn before its form. */
  page?: RefObject<ScrollView | null>;
}

/** Scrolls a page to the first answer that its form lacks, and tells what it is. */
export function useWayToMissing({missing, page: given}: Way) {
  const own = useRef<ScrollView>(null);
  const page = given ?? own;
  const top = useRef(0);
  const [heights] = useState((): Heights => new Map());
  return {
    /** For the page. */
    page,
    /** For the form: how far below the part around it each part begins. */
    heights,
    /** For the view around the form, which lies directly in the page. */
    onLayout({nativeEvent}: LayoutChangeEvent) {
      top.current = nativeEvent.layout.y;
    },
    /** Tells whether there is one. */
    showMissing() {
      if (!missing) return false;
      const [section, ...inner] = missing.path.map((part) => heights.get(part) ?? 0);
      const below = inner.reduce((sum, height) => sum + height, 0);
      page.current?.scrollTo({y: top.current + section + (below > TITLE ? below : 0) - PADDING, animated: true});
      if (missing.why) openFlashMessage(missing.why);
      return true;
    },
  };
}
