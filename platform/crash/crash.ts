import { requireOptionalNativeModule } from "expo";
import type { CrashReports } from "./types";

interface ReportsModule {
  log(line: string): void;
  setState(name: string, value: string): void;
  appInstanceId(): Promise<string | null>;
}

/** The host's crash-reporting library. */
const reports = requireOptionalNativeModule<ReportsModule>("QuarvelCrashReports");

/** A report that cannot be written must not become a second failure. */
function quietly(write: () => void) {
  try {
    write();
  } catch {}
}

export const crash: CrashReports = {
  log: (line) => quietly(() => reports?.log(line)),
  setState: (name, value) => quietly(() => reports?.setState(name, value)),
};

/** The id that the analytics library gives this installation. */
export async function appInstanceId(): Promise<string | undefined> {
  return (await reports?.appInstanceId().catch(() => null)) ?? undefined;
}
