import {type RefObject, useRef, useState} from 'react';
import type {LayoutChangeEvent, ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import {normalize} from '@/core/scaling';

/** A section's first group begins below its title, which stays in sight with it. */
const TITLE = normalize(80);

interface Way {
  /** The first place without an answer, by what the form notes its heights under. */
  missing?: {section: unknown; group?: unknown};
  /** The page, where it is drawn before its form. */
  page?: RefObject<ScrollView | null>;
}

/** Scrolls a page to the first place of its form where an answer is missing. */
export function useWayToMissing({missing, page: given}: Way) {
  const own = useRef<ScrollView>(null);
  const page = given ?? own;
  const top = useRef(0);
  const [heights] = useState(() => new Map<unknown, number>());
  return {
    /** For the page. */
    page,
    /** For the form. */
    heights,
    /** For the view around the form, which lies directly in the page. */
    onLayout({nativeEvent}: LayoutChangeEvent) {
      top.current = nativeEvent.layout.y;
    },
    /** Tells whether there is one. */
    scrollToMissing() {
      if (!missing) return false;
      const [section, group] = [missing.section, missing.group].map((part) => heights.get(part) ?? 0);
      page.current?.scrollTo({y: top.current + section + (group > TITLE ? group : 0) - PADDING, animated: true});
      return true;
    },
  };
}
