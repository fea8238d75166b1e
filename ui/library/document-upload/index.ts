export { DocumentThumbnail } from "./DocumentThumbnail";
export {
  DocumentUploadActionSheet,
  documentUploadActivityModalTestId,
} from "./DocumentUploadActionSheet";
export { type ChosenFile, DOCUMENT_UPLOAD_ACTION_SHEET, DocumentType } from "./documentTypes";
export { handleHeicFormat } from "./handleHeicFormat";
export { documentIcon, galleryIcon, imageIcon } from "./icons";
export { ThumbnailImage } from "./ThumbnailImage";
