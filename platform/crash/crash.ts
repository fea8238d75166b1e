import type { CrashReports } from "./types";

export declare const crash: CrashReports;
/** The id that the analytics library gives this installation. */
export declare function appInstanceId(): Promise<string | undefined>;
