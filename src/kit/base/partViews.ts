import type {ViewInstance} from 'react-native';

/**
 * The views of a form's parts, such as sections and fields, used to scroll to them. The keys can be any values that
 * identify the parts, such as their titles.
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
