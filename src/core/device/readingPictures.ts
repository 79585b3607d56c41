import {action, observable, runInAction, when} from 'mobx';

/**
 * An image that is still loading: a browser may need seconds to read a photo, and a phone even longer to download an
 * image from the cloud. Phones only report the finished image, so loading begins when the photo library opens.
 */
interface LoadingPicture {
  field: string;
  /** Identifies the component that waits for the image. */
  reader: object;
  hasFailed?: boolean;
}

/** The images that are still loading, in the order in which they were chosen. */
const loadingPictures = observable.array<LoadingPicture>([], {deep: false});

const findPicturesOfSameField = (picture: LoadingPicture) =>
  loadingPictures.filter(({field, reader}) => field === picture.field && reader === picture.reader);

/** Whether the image of the field `name` is still loading. Without `name`, checks the images of all fields. */
export const isReadingPicture = (name?: string) =>
  loadingPictures.some(({field}) => name === undefined || field === name);

export const beginReading = action((field: string, reader: object): LoadingPicture => {
  const picture = {field, reader};
  loadingPictures.push(picture);
  return picture;
});

/**
 * Resolves to whether to use an image that has loaded, or to report that it has failed. If the user has picked a later
 * image for the same field, first waits for it. If the later image loads, it replaces this one. If both fail, only the
 * later failure is reported.
 */
export async function endReading(picture: LoadingPicture, hasFailed: boolean): Promise<boolean> {
  picture.hasFailed = hasFailed;
  await when(() => !loadingPictures.includes(picture) || findPicturesOfSameField(picture).at(-1) === picture);
  return runInAction(() => {
    if (!loadingPictures.includes(picture)) return false;
    for (const before of findPicturesOfSameField(picture))
      if (!hasFailed || before.hasFailed) loadingPictures.remove(before);
    return true;
  });
}

/** Removes an image that won't load, e.g. because the user has closed the photo library without picking one. */
export const cancelReading = action((picture: LoadingPicture) => loadingPictures.remove(picture));

/** Removes the images for which a component is waiting, e.g. because the component was unmounted. */
export const cancelReadingsOf = action((reader: object) => {
  loadingPictures.replace(loadingPictures.filter((picture) => picture.reader !== reader));
});
