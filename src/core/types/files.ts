/** A picked image or document, ready for display and upload. */
export interface PickedFile {
  name: string;
  /** Set to "image" by `PicturePicker`, even for documents. Corrections of a job only upload files with this key. */
  file?: string;
  /** MIME type. */
  type: string;
  uri: string;
}
