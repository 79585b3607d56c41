/** A picked image or document, ready for display and upload. */
export interface PickedFile {
  name: string;
  /** Set to "image" by the file pickers, even for documents. A corrected job only uploads files that have it. */
  file?: string;
  /** MIME type. */
  type: string;
  uri: string;
}
