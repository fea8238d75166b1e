export {
  appendFile,
  compressImage,
  fileSize,
  imageSize,
  openFile,
  pickDocument,
  pickImage,
  saveFile,
  toUploadableUri,
} from "./files";
export type { FileToSave, ImageLimits, PickedFile } from "./types";
