/** A picked image or document, ready for display and upload. */
export interface PickedFile {
  name: string;
  /**
   * "image" for files from `PicturePicker`, even for documents. When a job is corrected, this key tells new files from
   * those that the server already has.
   */
  file?: string;
  /** MIME type. */
  type: string;
  uri: string;
}
