import {action, observable, runInAction, when} from 'mobx';

/**
 * An image that is still loading. Browsers need some seconds to read a photo from the phone, and phones even longer to
 * download an image from the cloud. On phones, an image from the photo library counts as loading from the moment when
 * the library opens, as the OS only reports the finished image.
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

/** Whether the image of a field is still loading; without a name, whether any image is. */
export const isReadingPicture = (name?: string) =>
  loadingPictures.some(({field}) => name === undefined || field === name);

export const beginReading = action((field: string, reader: object): LoadingPicture => {
  const picture = {field, reader};
  loadingPictures.push(picture);
  return picture;
});

/**
 * Resolves to whether the caller should handle an image that has loaded or failed. First waits for the images that the
 * user has picked for the same field since. The result is `false` if one of them has loaded, as it replaces this image.
 * If this image and then a later one have failed, the result is `false` too, as the later failure is reported.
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

/** Stops counting an image as loading, e.g. if the user has closed the photo library without picking one. */
export const cancelReading = action((picture: LoadingPicture) => loadingPictures.remove(picture));

/** Stops counting the images of a component as loading, e.g. because the component was unmounted. */
export const cancelReadingsOf = action((reader: object) => {
  loadingPictures.replace(loadingPictures.filter((picture) => picture.reader !== reader));
});
