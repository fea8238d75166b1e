/** In increasing order. */
export const LogLevel = { Debug: "debug", Info: "info", Warn: "warn", Error: "error" } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

export interface LogLine {
  time: Date;
  level: LogLevel;
  message: string;
  details: unknown[];
}

/** Where lines go. One that cannot write drops the line. */
export interface LogTransport {
  write(line: LogLine): void;
}
