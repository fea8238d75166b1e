import type { CrashReports } from "./types";

/** A page that fails leaves nothing behind to report: the browser's own console shows it. */
export const crash: CrashReports = {
  log() {},
  setState() {},
};

export async function appInstanceId(): Promise<string | undefined> {
  return undefined;
}
