/** A picked image or document, ready for display and upload. */
export interface PickedFile {
  name: string;
  /**
   * "image" for files from `PicturePicker`, even for documents. When a job is corrected, only files with this key are
   * uploaded, as the server already has the others.
   */
  file?: string;
  /** MIME type. */
  type: string;
  uri: string;
}
