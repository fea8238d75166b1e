/** What a crash report will tell of the time before the crash. Never throws. */
export interface CrashReports {
  log(line: string): void;
  setState(name: string, value: string): void;
}
