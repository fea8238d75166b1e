import { spawn } from "node:child_process";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { parseArgs } from "node:util";

export const root = fileURLToPath(new URL("..", import.meta.url));
export const cache = join(root, ".cache");
export const binaries = join(root, "node_modules/node/bin");
const isWindows = process.platform === "win32";

/** The environment in which the project's own Node comes first, whatever the machine has. */
export const env = {
  ...process.env,
  PATH: [binaries, join(root, "node_modules/.bin"), process.env.PATH].join(isWindows ? ";" : ":"),
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
  EXPO_NO_DEPENDENCY_VALIDATION: "1",
};

export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** What a command was called with. An option that it does not know ends it with a sentence. */
export function readArguments(options) {
  try {
    return parseArgs({ allowPositionals: true, options });
  } catch ({ message }) {
    const [reason] = message.split(". ");
    const known = Object.keys(options).map((name) => `--${name}`);
    stop(`${reason}. There are ${known.join(", ")}.`);
  }
}

const children = new Set();
let isEnding = false;

/** Starts a command that ends with this process at the latest. */
export function launch(command, args, { extraEnv = {}, ...options } = {}) {
  const child = spawn(command, args.map(String), {
    cwd: root,
    env: { ...env, ...extraEnv },
    shell: isWindows,
    ...options,
  });
  children.add(child);
  child.once("close", () => children.delete(child));
  return child;
}

/** Runs a command to its end and gives its exit code and all that it printed. */
export function run(command, args, options) {
  return new Promise((done) => {
    const child = launch(command, args, options);
    let output = "";
    child.stdout.on("data", (text) => (output += text));
    child.stderr.on("data", (text) => (output += text));
    child.on("error", (error) => done({ code: 1, output: `${output}${error.message}` }));
    // Nobody waits any more for what was ended with everything else.
    child.on("close", (code) => isEnding || done({ code: code ?? 1, output }));
  });
}

/** Ends all that was started here, then this process. */
export async function end(code) {
  if (isEnding) return;
  isEnding = true;
  const ended = [...children].map((child) => new Promise((done) => child.once("close", done)));
  for (const child of children) child.kill("SIGTERM");
  // Some are busy and don't listen.
  setTimeout(() => {
    for (const child of children) child.kill("SIGKILL");
  }, 3000).unref();
  await Promise.all(ended);
  process.exit(code ?? 1);
}

process.once("SIGINT", () => end(130));
process.once("SIGTERM", () => end(143));
process.once("SIGHUP", () => end(129));
