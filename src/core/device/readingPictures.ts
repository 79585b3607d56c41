import {action, observable, runInAction, when} from 'mobx';

/**
 * A picture that isn't ready yet: a phone's own photo takes a browser some seconds, and one from the cloud takes a phone
 * longer. There it also counts while the user still chooses it, as the phone tells only the end.
 */
interface ChosenPicture {
  field: string;
  /** Whoever waits for it. */
  reader: object;
  hasFailed?: boolean;
}

/** In the order in which they were chosen. */
const reading = observable.array<ChosenPicture>([], {deep: false});

const findReadingsOfField = (picture: ChosenPicture) =>
  reading.filter(({field, reader}) => field === picture.field && reader === picture.reader);

/** Whether a field's picture is being read; without a name, whether any is. */
export const isReadingPicture = (name?: string) => reading.some(({field}) => name === undefined || field === name);

export const beginReading = action((field: string, reader: object): ChosenPicture => {
  const picture = {field, reader};
  reading.push(picture);
  return picture;
});

/**
 * The picture is ready, or can't be had. Tells whether that still counts, as soon as none that was chosen after it is on
 * its way: a good one takes the place of all before it, and of several failures in a row one is told.
 */
export async function endReading(picture: ChosenPicture, hasFailed: boolean): Promise<boolean> {
  picture.hasFailed = hasFailed;
  await when(() => !reading.includes(picture) || findReadingsOfField(picture).at(-1) === picture);
  return runInAction(() => {
    if (!reading.includes(picture)) return false;
    for (const before of findReadingsOfField(picture)) if (!hasFailed || before.hasFailed) reading.remove(before);
    return true;
  });
}

/** The user has chosen none after all. */
export const cancelReading = action((picture: ChosenPicture) => reading.remove(picture));

/** Nobody waits any more for the pictures of this reader. */
export const cancelReadingsOf = action((reader: object) => {
  reading.replace(reading.filter((picture) => picture.reader !== reader));
});
