/**
 * Answers for the phone's file functions in browsers: writing and downloading fail, while deleting
 * does nothing, so shared code may call it anywhere.
 */
export const OWN_FOLDER = "own";

/** Browsers show and share without a file. */
export function writeOwnFile(_name: string, _base64: string): string {
  throw new Error("Browsers keep no files of the app");
}

export async function downloadOwnFile(_url: string): Promise<string> {
  throw new Error("Browsers keep no files of the app");
}

export function deleteOwnFiles(): void {}

export function deleteChosenFiles(): void {}
