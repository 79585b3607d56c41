/** A picked picture or document, ready to be shown and uploaded. */
export interface PickedFile {
  name: string;
  /** "image" for a picture; see the pickers. */
  file?: string;
  /** MIME type. */
  type: string;
  uri: string;
}
