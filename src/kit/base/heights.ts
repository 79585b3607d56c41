import type {LayoutChangeEvent} from 'react-native';

/** How far below the part around it each part of a form begins. */
export type Heights = Map<unknown, number>;

/** For the view around a part: notes where it begins, where somebody wants to know. */
export const noted = (heights: Heights | undefined, part: unknown) =>
  heights && {
    onLayout({nativeEvent}: LayoutChangeEvent) {
      heights.set(part, nativeEvent.layout.y);
    },
  };
