import {useRef, useState} from 'react';
import type {LayoutChangeEvent, ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import type {ServerForm} from './useServerForm';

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
    showMissing() {
      if (!missing) return;
      const y = top.current + (heights.get(missing.section) ?? 0) + (heights.get(missing.group) ?? 0);
      page.current?.scrollTo({y: y - PADDING, animated: true});
    },
  };
}
