import { crash } from "@quarvel/platform/crash";
import { LogLevel, type LogLine, type LogTransport } from "./LogLine";
import { serializer } from "./serializer";

const textOf = ({ message, details }: LogLine) => [message, ...details.map(serializer)].join(" ");

/** Lines that go with a crash report. */
export const CrashlyticsLogger: LogTransport = {
  write: (line) => crash.log(`${line.level}: ${textOf(line)}`),
};

const gathered: string[] = [];

function writeGathered() {
  if (gathered.length > 0) console.info(gathered.splice(0).join("\n"));
}

/** A call of the console is dear: plain news waits for the work at hand and goes out together, all else at once. */
export const ConsoleLogger: LogTransport = {
  write(line) {
    const text = `${line.time.toISOString()} ${textOf(line)}`;
    if (line.level !== LogLevel.Info) {
      writeGathered();
      console[line.level](text);
    } else if (gathered.push(text) === 1) setTimeout(writeGathered);
  },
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
