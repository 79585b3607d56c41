import {action, observable} from 'mobx';

/** A picture that the user has chosen and that isn't ready yet. A phone's own photo takes a browser some seconds. */
interface ChosenPicture {
  /** Whoever waits for it. */
  reader: object;
}

/** The newest picture of each field that is being read, by the field's name. */
const reading = observable.map<string, ChosenPicture>([], {deep: false});

/** Whether a field's picture is being read; without a name, whether any is. */
export const isReadingPicture = (field?: string) => (field === undefined ? reading.size > 0 : reading.has(field));

/** A picture was chosen. It takes the place of one that is still being read for the field. */
export const beginReading = action((field: string, reader: object): ChosenPicture => {
  const picture = {reader};
  reading.set(field, picture);
  return picture;
});

/** The picture is ready, or can't be read. Tells whether it still counts: another may have been chosen since. */
export const endReading = action(
  (field: string, picture: ChosenPicture) => reading.get(field) === picture && reading.delete(field),
);

/** Nobody waits any more for the pictures of this reader. */
export const dropReadings = action((reader: object) => {
  for (const [field, picture] of [...reading]) if (picture.reader === reader) reading.delete(field);
});
