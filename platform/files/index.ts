export {
  appendFile,
  compressImage,
  fileSize,
  imageSize,
  openFile,
  pickDocument,
  pickImage,
  readBase64,
  saveFile,
  toUploadableUri,
} from "./files";
export type { FileToSave, ImageLimits, PickedFile } from "./types";
