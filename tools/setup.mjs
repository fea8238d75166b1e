import { spawn, spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { findChromium } from "./chromium.mjs";

export const root = fileURLToPath(new URL("..", import.meta.url));
export const cache = join(root, ".cache");
const binaries = join(root, "node_modules/node/bin");

/** The environment in which the project's own Node comes first, whatever the machine has. */
export const env = {
  ...process.env,
  PATH: [binaries, join(root, "node_modules/.bin"), process.env.PATH].join(
    process.platform === "win32" ? ";" : ":",
  ),
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
  EXPO_NO_DEPENDENCY_VALIDATION: "1",
};

export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** Brings node_modules in line with package-lock.json, when it is not. */
export function install() {
  if (Number(process.versions.node.split(".")[0]) < 20)
    stop(`Node 20 or newer is needed; this is ${process.version}.`);
  const wanted = createHash("sha256")
    .update(readFileSync(join(root, "package-lock.json")))
    .digest("hex");
  const mark = join(root, "node_modules/.installed");
  if (existsSync(binaries) && existsSync(mark) && readFileSync(mark, "utf8") === wanted) return;

  console.log("Installing what is missing …");
  const { status, stdout, stderr } = spawnSync("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"], {
    cwd: root,
    encoding: "utf8",
    shell: process.platform === "win32",
  });
  if (status !== 0)
    stop(`${stdout ?? ""}${stderr ?? ""}\nThe packages could not be installed. Is the network there?`);
  writeFileSync(mark, wanted);
}

export function ensureChromium() {
  if (findChromium()) return;
  const mayInstall = process.getuid?.() === 0 && spawnSync("apt-get", ["--version"]).status === 0;
  if (mayInstall) {
    console.log("Installing Chromium …");
    spawnSync("apt-get", ["update", "-qq"], { stdio: "ignore" });
    for (const name of ["chromium-headless-shell", "chromium"]) {
      if (!findChromium()) spawnSync("apt-get", ["install", "-y", "-qq", name], { stdio: "ignore" });
    }
  }
  if (!findChromium()) {
    stop(
      "Chromium is needed: install it (on Debian: apt-get install chromium) or name it with CHROMIUM=/path/to/it.",
    );
  }
}

/** Runs a command to its end and gives its exit code and all that it printed. */
export function run(command, args, { cwd = root, extraEnv = {} } = {}) {
  return new Promise((done) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...env, ...extraEnv },
      shell: process.platform === "win32",
    });
    let output = "";
    child.stdout.on("data", (text) => (output += text));
    child.stderr.on("data", (text) => (output += text));
    child.on("error", (error) => done({ code: 1, output: `${output}${error.message}` }));
    child.on("close", (code) => done({ code: code ?? 1, output }));
  });
}

const SOURCES = ["platform", "core", "ui", "frame", "features", "app", "package-lock.json"];

/** Changes whenever a source of the app does. */
export function fingerprint() {
  const hash = createHash("sha256");
  const visit = (path) => {
    const { mtimeMs, size } = statSync(path);
    if (!statSync(path).isDirectory()) return hash.update(`${path} ${mtimeMs} ${size}\n`);
    for (const name of readdirSync(path).sort()) {
      if (name !== "node_modules" && !/\.(test|look)\.tsx?$/.test(name)) visit(join(path, name));
    }
  };
  for (const source of SOURCES) visit(join(root, source));
  return hash.digest("hex");
}

export function readMark(name) {
  const file = join(cache, name);
  return existsSync(file) ? readFileSync(file, "utf8") : undefined;
}

export function writeMark(name, text) {
  const file = join(cache, name);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, text);
}
