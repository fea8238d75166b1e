export { appInstanceId, crash } from "./crash";
export type { CrashReports } from "./types";
