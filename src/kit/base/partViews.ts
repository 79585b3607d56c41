import type {ViewInstance} from 'react-native';

/** The views of a form's parts, by what each part is known by. */
export type PartViews = Map<unknown, ViewInstance>;

/** For the view around a part: enters it, where somebody wants to find the part again. */
export const trackPartView = (partViews: PartViews | undefined, part: unknown) =>
  partViews && {
    // A view that only measures would be left out on Android.
    collapsable: false,
    ref(view: ViewInstance | null) {
      if (view) partViews.set(part, view);
      else partViews.delete(part);
    },
  };
