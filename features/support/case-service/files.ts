import { HttpStatusCode } from "@quarvel/core/network";
import { getErrorMessage, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { PickedFile } from "@quarvel/platform/files";
import { handleHeicFormat } from "@quarvel/ui/library/document-upload";

export const ImageFormat = { PNG: "PNG", JPG: "JPG", JPEG: "JPEG" } as const;

export const isImageFormat = (fileType = "") => Object.hasOwn(ImageFormat, fileType.toUpperCase());

/** A picture that the phone can't read. Nothing was sent, and another file may do. */
export class UnreadableFile extends Error {
  override name = "UnreadableFile";
  readonly status = HttpStatusCode.BAD_REQUEST_400;
}

/** The file as the back end takes it: a HEIC picture becomes a JPEG, by name and type too. */
export async function toUploadable<File extends PickedFile | undefined>(
  file: File,
): Promise<ServiceResult<File, UnreadableFile>> {
  if (!file) return [undefined, file];
  const [error, uri] = await until(handleHeicFormat(file.uri));
  if (error) return [new UnreadableFile(getErrorMessage(error)), undefined];
  if (uri === file.uri) return [undefined, file];
  const name = file.name.replace(/(\.hei[cf])?$/i, ".jpg");
  return [undefined, { ...file, uri, name, mimeType: "image/jpeg" }];
}
