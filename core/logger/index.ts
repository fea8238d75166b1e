export type { LogLine, LogTransport } from "./LogLine";
export { LogLevel } from "./LogLine";
export type { BuildKind, LoggerConfig } from "./logger";
export { logAsync, logger, logSync, ReportedState } from "./logger";
export { EventId, HeatMapEvent, monitor } from "./monitor";
