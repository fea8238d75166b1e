/*
 * Picks, converts, measures and saves files with the browser's own means. Picked and compressed
 * files travel as object URLs, and `blobOf` fetches such an address back into a blob when its
 * bytes or type are needed. These addresses last no longer than the page, so they are of no use to
 * a later visit.
 */
import { fittedSize } from "./fittedSize";
import type { FileToSave, ImageLimits, PickedFile } from "./types";

/**
 * Settles through one of two events: null on cancel, the first file on change. Browsers open the
 * picker only shortly after a customer's action, so a caller should not wait long before calling
 * this.
 */
function pick(accept: string, capture?: string): Promise<PickedFile | null> {
  const input = document.createElement("input");
  input.type = "file";
  input.accept = accept;
  if (capture) input.setAttribute("capture", capture);
  return new Promise((resolve) => {
    input.oncancel = () => resolve(null);
    input.onchange = () => resolve(input.files?.[0] ? fileOf(input.files[0], input.files[0].name) : null);
    input.click();
  });
}

const fileOf = (blob: Blob, name: string): PickedFile => ({
  name,
  uri: URL.createObjectURL(blob),
  size: blob.size,
  mimeType: blob.type || "application/octet-stream",
});

export function pickImage(): Promise<PickedFile | null> {
  return pick("image/*");
}

export function pickDocument(types: string[] = []): Promise<PickedFile | null> {
  return pick(types.join());
}

const blobOf = async (uri: string) => (await fetch(uri)).blob();

export async function toUploadableUri(uri: string): Promise<string> {
  // The blob's type decides, because an object URL carries no file extension to go by.
  const { type } = await blobOf(uri);
  if (!/hei[cf]/.test(type)) return uri;
  // Not every browser can read these; then the back end says so.
  return compressImage(uri, { quality: 0.9 }).then(
    (picture) => picture.uri,
    () => uri,
  );
}

export async function compressImage(uri: string, limits: ImageLimits): Promise<PickedFile> {
  const picture = await createImageBitmap(await blobOf(uri));
  const { width, height } = fittedSize(picture, limits);
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext("2d")?.drawImage(picture, 0, 0, width, height);
  const blob = await canvas.convertToBlob({ type: "image/jpeg", quality: limits.quality ?? 0.8 });
  // Size and type describe the new blob, while width and height are those of the canvas, already
  // rounded to whole pixels.
  return { ...fileOf(blob, "picture.jpg"), width, height };
}

export async function fileSize(uri: string): Promise<number> {
  return (await blobOf(uri)).size;
}

export async function imageSize(uri: string): Promise<{ width: number; height: number }> {
  const { width, height } = await createImageBitmap(await blobOf(uri));
  return { width, height };
}

export async function appendFile(
  form: FormData,
  field: string,
  { uri, name }: Pick<PickedFile, "uri" | "name">,
) {
  form.append(field, await blobOf(uri), name);
}

/** Goes to the customer's downloads. */
export async function saveFile({ name, mimeType, base64 }: FileToSave): Promise<string> {
  // `atob` gives one character for each byte, with codes from 0 to 255, so the codes are the
  // bytes: "/9g=" becomes 0xff, 0xd8.
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  const link = document.createElement("a");
  link.href = URL.createObjectURL(new Blob([bytes], { type: mimeType }));
  link.download = name;
  link.click();
  return link.href;
}

export async function openFile(uri: string, _mimeType: string): Promise<void> {
  window.open(uri, "_blank", "noopener");
}
