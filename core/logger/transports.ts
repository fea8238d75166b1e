import { crash } from "@quarvel/platform/crash";
import type { LogLine, LogTransport } from "./LogLine";
import { serializer } from "./serializer";

const textOf = ({ message, details }: LogLine) => [message, ...details.map(serializer)].join(" ");

/** Lines that go with a crash report. */
export const CrashlyticsLogger: LogTransport = {
  write: (line) => crash.log(`${line.level}: ${textOf(line)}`),
};

export const ConsoleLogger: LogTransport = {
  write: (line) => console[line.level](`${line.time.toISOString()} ${textOf(line)}`),
};

/** Gives a desktop debugger the details as they are, to be unfolded there. */
export function debugConsoleLogger(isOn: () => boolean): LogTransport {
  return {
    write(line) {
      if (isOn()) console.dir(line);
    },
  };
}

/** Keeps the first lines until it is known what kind of build writes them. */
export function holdingLogger(capacity = 500) {
  const lines: LogLine[] = [];
  return {
    write(line: LogLine) {
      if (lines.length < capacity) lines.push(line);
    },
    release(transports: LogTransport[]) {
      for (const line of lines.splice(0)) for (const transport of transports) write(transport, line);
    },
  };
}

export function write(transport: LogTransport, line: LogLine) {
  try {
    transport.write(line);
  } catch {
    // Logging never fails its caller.
  }
}
