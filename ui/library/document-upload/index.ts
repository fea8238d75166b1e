export { DocumentThumbnail, type DocumentThumbnailProps } from "./DocumentThumbnail";
export {
  DocumentUploadActionSheet,
  type DocumentUploadActionSheetProps,
  documentUploadActivityModalTestId,
} from "./DocumentUploadActionSheet";
export { type ChosenFile, DOCUMENT_UPLOAD_ACTION_SHEET, DocumentType } from "./documentTypes";
export { handleHeicFormat } from "./handleHeicFormat";
export { documentIcon, galleryIcon, imageIcon } from "./icons";
export { ThumbnailImage, type ThumbnailImageProps } from "./ThumbnailImage";
