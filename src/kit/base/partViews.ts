import type {ViewInstance} from 'react-native';

/**
 * The views of a form's parts, such as its sections and fields, used to scroll to a part. The key identifies the part,
 * for example by its definition or title.
 */
export type PartViews = Map<unknown, ViewInstance>;

/** Returns props for the view around a part of a form, so that the view is added to `partViews`. */
export const trackPartView = (partViews: PartViews | undefined, part: unknown) =>
  partViews && {
    // Keeps React Native from removing the view as an optimisation.
    collapsable: false,
    ref(view: ViewInstance | null) {
      if (view) partViews.set(part, view);
      else partViews.delete(part);
    },
  };
