import {action, observable, runInAction, when} from 'mobx';

/**
 * An image or a PDF that is still loading. Browsers may need seconds to read a photo, and phones even longer to
 * download an image from the cloud. On phones, an image already counts as loading when the photo library opens, as the
 * OS only reports an image after downloading it.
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
 * Resolves to whether the caller should use the loaded image or, with `hasFailed`, report the failure. First waits for
 * images that the user has picked later for the same field. If one of them loads, it replaces this image. If this image
 * and then a later one fail, only the later failure is reported.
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

/** Stops waiting for an image, e.g. because the user has closed the photo library without picking one. */
export const cancelReading = action((picture: LoadingPicture) => loadingPictures.remove(picture));

/** Removes the images for which a component is waiting, e.g. because the component was unmounted. */
export const cancelReadingsOf = action((reader: object) => {
  loadingPictures.replace(loadingPictures.filter((picture) => picture.reader !== reader));
});
