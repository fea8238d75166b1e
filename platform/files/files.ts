import { writeOwnFile } from "@quarvel/platform/own-files";
import { getDocumentAsync } from "expo-document-picker";
import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { type ImagePickerResult, launchImageLibraryAsync } from "expo-image-picker";
import { startActivityAsync } from "expo-intent-launcher";
import { Platform } from "react-native";
import ReactNativeBlobUtil from "react-native-blob-util";
import { fittedSize } from "./fittedSize";
import type { FileToSave, ImageLimits, PickedFile } from "./types";

const nameOf = (uri: string) => decodeURIComponent(uri.slice(uri.lastIndexOf("/") + 1));
const pathOf = (uri: string) => decodeURIComponent(uri.replace("file://", ""));

/** Lets another app read the file for as long as it is shown. */
const GRANT_READ_URI_PERMISSION = 1;

/** Longer than iOS takes to close a picker. */
const CLOSING_MS = 600;

/** iOS answers while its picker still closes. Until that has gone, the app's own windows can neither open nor close. */
async function onceClosed<Answer>(picker: Promise<Answer>): Promise<Answer> {
  const answer = await picker;
  if (Platform.OS === "ios") await new Promise((done) => setTimeout(done, CLOSING_MS));
  return answer;
}

function chosen({ assets }: ImagePickerResult): PickedFile | null {
  const [picture] = assets ?? [];
  if (!picture) return null;
  const { uri, width, height, fileName, fileSize, mimeType = "image/jpeg" } = picture;
  return {
    uri,
    width,
    height,
    name: fileName ?? nameOf(uri),
    size: fileSize ?? new File(uri).size,
    mimeType,
  };
}

/** From the phone's pictures; null when the customer chooses none. */
export async function pickImage(): Promise<PickedFile | null> {
  return chosen(await onceClosed(launchImageLibraryAsync({ mediaTypes: "images" })));
}

/** Types such as "application/pdf" or "image/*"; without any, every file. */
export async function pickDocument(types?: string[]): Promise<PickedFile | null> {
  const { assets } = await onceClosed(getDocumentAsync({ type: types ?? "*/*" }));
  const [file] = assets ?? [];
  if (!file) return null;
  const { uri, name, size, mimeType = "application/octet-stream" } = file;
  return { uri, name, size: size ?? new File(uri).size, mimeType };
}

/** The picture in a form that our back end takes: phones make HEIC, it wants JPEG. */
export async function toUploadableUri(uri: string): Promise<string> {
  return /\.hei[cf]$/i.test(uri) ? (await compressImage(uri, { quality: 0.9 })).uri : uri;
}

/** The picture re-encoded as JPEG within these limits. */
export async function compressImage(uri: string, limits: ImageLimits): Promise<PickedFile> {
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const small = await ImageManipulator.manipulate(original)
    .resize(fittedSize(original, limits))
    .renderAsync();
  const saved = await small.saveAsync({ format: SaveFormat.JPEG, compress: limits.quality ?? 0.8 });
  const name = `${nameOf(uri).replace(/\.\w+$/, "")}.jpg`;
  return { ...saved, name, size: new File(saved.uri).size, mimeType: "image/jpeg" };
}

/** In bytes. */
export async function fileSize(uri: string): Promise<number> {
  return new File(uri).size;
}

export async function imageSize(uri: string): Promise<{ width: number; height: number }> {
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
  return { width, height };
}

/** Puts a file into a form, in the one shape that this platform's `fetch` sends. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, name }: Pick<PickedFile, "uri" | "name">,
) {
  const file = new File(uri);
  // The file itself would go by the name that the phone gave to its copy.
  const part = { name, type: file.type, bytes: () => file.bytes() };
  form.append(field, part as unknown as Blob);
}

/**
 * Writes a file for the customer to keep and answers its address. Android has it in its downloads; on iPhones only the
 * customer can put it anywhere, from the share sheet.
 */
export async function saveFile({ name, mimeType, base64 }: FileToSave): Promise<string> {
  const uri = writeOwnFile(name, base64);
  if (Platform.OS !== "android") return uri;
  const entry = { name, parentFolder: "", mimeType };
  return ReactNativeBlobUtil.MediaCollection.copyToMediaStore(entry, "Download", pathOf(uri));
}

/** Hands the file to an app that shows it. */
export async function openFile(uri: string, mimeType: string): Promise<void> {
  if (Platform.OS !== "android") return ReactNativeBlobUtil.ios.openDocument(pathOf(uri));
  await startActivityAsync("android.intent.action.VIEW", {
    data: uri.startsWith("content:") ? uri : new File(uri).contentUri,
    type: mimeType,
    flags: GRANT_READ_URI_PERMISSION,
  });
}
