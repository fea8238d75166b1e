export interface ShareContent {
  title?: string;
  message?: string;
  /** A web address, a file's address or a data address ("data:image/png;base64,…"). */
  url?: string;
  /** The name that a shared data or blob address gets as a file. */
  fileName?: string;
}
