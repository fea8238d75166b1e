import { maskSecrets } from "@quarvel/core/secrets";
import { crash } from "@quarvel/platform/crash";
import { LogLevel, type LogLine, type LogTransport } from "./LogLine";
import { ConsoleLogger, CrashlyticsLogger, debugConsoleLogger, holdingLogger, write } from "./transports";

/** States that crash reports show by name. */
export const ReportedState = {
  QUANTUM_METRIC_SID: "QUANTUM_METRIC_SID",
  LATEST_ROUTE_NAME: "LATEST_ROUTE_NAME",
  APP_STATE: "APP_STATE",
  FORCE_UPGRADE: "FORCE_UPGRADE",
} as const;
export type ReportedState = (typeof ReportedState)[keyof typeof ReportedState];

interface LoggerConfig {
  /** Lines of a lower level are dropped. */
  logLevel: LogLevel;
  transports: LogTransport[];
  isReportStatesToCrashlyticsEnabled?: boolean;
}

interface BuildKind {
  isStoreBuild: boolean;
  sendsLogsToDebugConsole: () => boolean;
}

const LEVELS = Object.values(LogLevel);
const firstLines = holdingLogger();
let config: LoggerConfig = { logLevel: LogLevel.Info, transports: [firstLines] };

function log(level: LogLevel, message: string, details: unknown[]) {
  if (LEVELS.indexOf(level) < LEVELS.indexOf(config.logLevel)) return;
  const line: LogLine = { time: new Date(), level, message: maskSecrets(message), details };
  for (const transport of config.transports) write(transport, line);
}

/** The app's log. Passwords, tokens, cookies and addresses that carry them never go in. */
export const logger = {
  debug: (message: string, ...details: unknown[]): void => log(LogLevel.Debug, message, details),
  info: (message: string, ...details: unknown[]): void => log(LogLevel.Info, message, details),
  warn: (message: string, ...details: unknown[]): void => log(LogLevel.Warn, message, details),
  error: (message: string, ...details: unknown[]): void => log(LogLevel.Error, message, details),

  getConfig: (): LoggerConfig => config,

  setConfig(changes: Partial<LoggerConfig>): void {
    config = { ...config, ...changes };
  },

  reportState(name: ReportedState, value: string): void {
    if (config.isReportStatesToCrashlyticsEnabled) crash.setState(name, value);
  },

  /** Once the kind of build is known: store builds write to crash reports alone. */
  start({ isStoreBuild, sendsLogsToDebugConsole }: BuildKind): void {
    const transports = isStoreBuild
      ? [CrashlyticsLogger]
      : [ConsoleLogger, debugConsoleLogger(sendsLogsToDebugConsole)];
    config = { ...config, transports };
    firstLines.release(transports);
  },
};

/** Marks a stage of start-up or login, in order with the work around it. */
export function logSync(marker: string): void {
  logger.info(marker);
}

/** The same, written when there is time. */
export function logAsync(marker: string): void {
  setTimeout(() => logger.info(marker), 0);
}
