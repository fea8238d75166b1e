// One sandbox serves all tests of a run, each in a world of its own. It starts when the first of them asks.
import { spawn } from "node:child_process";
import { existsSync } from "node:fs";
import { createServer, type IncomingMessage, request, type ServerResponse } from "node:http";
import { type AddressInfo, connect } from "node:net";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import type { Plugin } from "vite";
import { freePort } from "./ports.mjs";

const HOST = "127.0.0.1";
// The app's common headers carry flags and account data.
const MAX_HEADER_BYTES = 256 * 1024;

let started: Promise<number> | undefined;

async function start(): Promise<number> {
  const port: number = await freePort();
  const sandbox = spawn(process.execPath, ["--import", "tsx", "sandbox/main.ts"], {
    env: { ...process.env, PORT: String(port), HOST, QUIET: "1", SANDBOX_SHOWS_SECRETS: "1" },
    stdio: ["ignore", "ignore", "inherit"],
  });
  sandbox.unref();
  process.once("exit", () => sandbox.kill());
  while (!(await isListening(port))) {
    if (sandbox.exitCode !== null) throw new Error("The sandbox did not start: the lines above say why.");
    await wait(50);
  }
  return port;
}

const isListening = (port: number) =>
  new Promise<boolean>((done) => {
    const socket = connect(port, HOST).once("error", () => done(false));
    socket.once("connect", () => socket.end(() => done(true)));
  });

async function forward(incoming: IncomingMessage, outgoing: ServerResponse) {
  const fail = (error: unknown) =>
    outgoing.headersSent ? outgoing.destroy() : outgoing.writeHead(502).end(String(error));
  try {
    started ??= start();
    const { url: path, method, headers } = incoming;
    const onward = request({ host: HOST, port: await started, path, method, headers }, (answer) => {
      answer.pipe(outgoing.writeHead(answer.statusCode ?? 502, answer.headers));
    });
    outgoing.once("close", () => onward.destroy());
    incoming.pipe(onward.on("error", fail));
  } catch (error) {
    fail(error);
  }
}

/** In the browser the sandbox shares the tests' origin, as it shares the app's: it gets all that is not a source. */
export const sandboxForBrowsers: Plugin = {
  name: "sandbox-for-browsers",
  configureServer({ middlewares, config }) {
    const isSource = (path: string) =>
      /^\/(@|__|favicon)/.test(path) || path.startsWith(config.root) || existsSync(join(config.root, path));
    middlewares.use((incoming, outgoing, next) => {
      const [path = "/"] = (incoming.url ?? "/").split("?");
      // Every script is Vite's, but for those of the partners that the sandbox plays.
      const isModule = incoming.headers["sec-fetch-dest"] === "script" && !path.startsWith("/partners/");
      const isForSandbox = !isModule && (path.startsWith("/sandbox") || !isSource(path));
      if (isForSandbox) void forward(incoming, outgoing);
      else next();
    });
  },
};

/** The address at which tests in Node find the sandbox. */
export function sandboxAddress(): Promise<string> {
  // Callers are told how long the sandbox keeps a connection: a door that closed it earlier would cut off the next call.
  const door = createServer({ maxHeaderSize: MAX_HEADER_BYTES, keepAliveTimeout: 0 }, forward);
  door.on("connection", (socket) => socket.unref());
  return new Promise((done) => {
    door.listen(0, HOST, () => done(`http://${HOST}:${(door.address() as AddressInfo).port}`)).unref();
  });
}
