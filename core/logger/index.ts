export type { LogLine, LogTransport } from "./LogLine";
export { LogLevel } from "./LogLine";
export { logAsync, logger, logSync, ReportedState } from "./logger";
export { EventId, HeatMapEvent, monitor } from "./monitor";
