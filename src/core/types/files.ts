/** A picked image or document, ready for display and upload. */
export interface PickedFile {
  name: string;
  /** "image" for images; see the file pickers. */
  file?: string;
  /** MIME type. */
  type: string;
  uri: string;
}
