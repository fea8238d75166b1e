import { Directory, File, Paths } from "expo-file-system";
import { NotWritten } from "./NotWritten";

/** In the phone's cache: what the app has written to share or to show it, such as a bill. It goes at the sign-out. */
export const OWN_FOLDER = "own";

/** Answers the file's address, or fails with `NotWritten`. */
export function writeOwnFile(name: string, base64: string): string {
  const file = new File(Paths.cache, OWN_FOLDER, name);
  try {
    file.create({ intermediates: true, overwrite: true });
    file.write(base64, { encoding: "base64" });
  } catch (cause) {
    throw new NotWritten("A file could not be written", { cause });
  }
  return file.uri;
}

/** Fetches a file in the customer's session, which no other app has. Answers the file's address. */
export async function downloadOwnFile(url: string): Promise<string> {
  const folder = new Directory(Paths.cache, OWN_FOLDER);
  folder.create({ intermediates: true, idempotent: true });
  return (await File.downloadFileAsync(url, folder, { idempotent: true })).uri;
}

/** Where the pickers and the camera leave copies of what the customer has chosen, photographed or filmed. */
const COPIES = ["ImagePicker", "DocumentPicker", "Camera", "ImageManipulator"];

export const deleteOwnFiles = (): void => deleteFolders([OWN_FOLDER, ...COPIES]);

/** For the app's start, when no page needs them any more. Most customers never sign out. */
export const deleteChosenFiles = (): void => deleteFolders(COPIES);

function deleteFolders(names: string[]): void {
  for (const name of names) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
