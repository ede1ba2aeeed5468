/** A file on the device. In a browser its URI is only good until the page is reloaded. */
export interface LocalFile {
  uri: string;
  name: string;
  /** Its MIME type. Empty when it is unknown. */
  type: string;
}
