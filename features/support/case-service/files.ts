import type { PickedFile } from "@quarvel/platform/files";
import { handleHeicFormat } from "@quarvel/ui/library/document-upload";

export const ImageFormat = { PNG: "PNG", JPG: "JPG", JPEG: "JPEG" } as const;

export const isImageFormat = (fileType = "") => Object.hasOwn(ImageFormat, fileType.toUpperCase());

/** The file as the back end takes it: a HEIC picture becomes a JPEG, by name and type too. */
export async function toUploadable(file: PickedFile): Promise<PickedFile> {
  const uri = await handleHeicFormat(file.uri);
  if (uri === file.uri) return file;
  return { ...file, uri, name: file.name.replace(/(\.hei[cf])?$/i, ".jpg"), mimeType: "image/jpeg" };
}
