import {useRef, useState} from 'react';
import type {LayoutChangeEvent, ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import {normalize} from '@/core/scaling';
import type {ServerForm} from './useServerForm';

/** A section's first group begins below its title, which stays in sight with it. */
const TITLE = normalize(80);

/** Scrolls a page to the first place of its form where an answer is missing. */
export function useWayToMissing({missing}: Pick<ServerForm, 'missing'>) {
  const page = useRef<ScrollView>(null);
  const top = useRef(0);
  const [heights] = useState(() => new Map<object, number>());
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
