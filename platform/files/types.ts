/**
 * Describes files on their way in and out of the app; width and height are absent for documents
 * and for pictures freshly picked in a browser.
 */
export interface PickedFile {
  name: string;
  uri: string;
  /** In bytes. */
  size: number;
  mimeType: string;
  width?: number;
  height?: number;
}

export interface ImageLimits {
  maxWidth?: number;
  maxHeight?: number;
  /** 0 to 1. */
  quality?: number;
}

export interface FileToSave {
  name: string;
  mimeType: string;
  base64: string;
}
