/*
 * Defines the two kinds of upload, the shape in which a chosen file is handed on and the id that
 * opens the sheet.
 */
import type { PickedFile } from "@quarvel/platform/files";

export const DocumentType = { DOCUMENT: "document", IMAGE: "image" } as const;
export type DocumentType = (typeof DocumentType)[keyof typeof DocumentType];

export interface ChosenFile {
  name: string;
  uri: string;
  /** In bytes. */
  size: number;
  /** All that the picker told. */
  response: PickedFile;
}

export const DOCUMENT_UPLOAD_ACTION_SHEET = "documentUploadActionSheet";
