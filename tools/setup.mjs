import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { findChromium } from "./chromium.mjs";
import { binaries, cache, root, run, stop } from "./processes.mjs";

/** Brings node_modules in line with package-lock.json, when it is not. */
export async function install() {
  if (Number(process.versions.node.split(".")[0]) < 20)
    stop(`Node 20 or newer is needed; this is ${process.version}.`);
  if (isInstalled()) return;

  console.log("Installing what is missing, which takes a minute or two …");
  const { code, output } = await run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"]);
  if (code === 0) return;
  const log = writeMark("install.log", output);
  const reason =
    /^npm error (?!code |errno |syscall )(.+)$/m.exec(output)?.[1] ?? output.trim().split("\n")[0];
  stop(`The packages could not be installed: ${reason} (more in ${log}).`);
}

/** npm keeps a list of what it installed: it has to name every package that is wanted here. */
function isInstalled() {
  const installed = readPackages("node_modules/.package-lock.json");
  if (!installed || !existsSync(binaries)) return false;
  return Object.entries(readPackages("package-lock.json") ?? {}).every(
    ([path, { version, optional, link }]) =>
      !path.includes("node_modules/") || optional || link || installed[path]?.version === version,
  );
}

function readPackages(file) {
  const path = join(root, file);
  return existsSync(path) ? JSON.parse(readFileSync(path, "utf8")).packages : undefined;
}

/** Older ones never ask again for code that they once failed to load: a page lost with the connection stays lost. */
const OLDEST_CHROMIUM = 156;

async function hasRecentChromium() {
  const chromium = findChromium();
  if (!chromium) return false;
  const { output } = await run(chromium, ["--version"]);
  return !(Number(/\d+/.exec(output)?.[0]) < OLDEST_CHROMIUM);
}

/** Tests are run in a real browser: Debian's, where it may be installed. */
export async function ensureChromium() {
  if (await hasRecentChromium()) return;
  const mayInstall =
    !process.env.CHROMIUM && process.getuid?.() === 0 && (await run("apt-get", ["--version"])).code === 0;
  if (mayInstall) {
    console.log("Installing Chromium …");
    // Another run may be installing it just now.
    const options = ["-y", "-qq", "-o", "DPkg::Lock::Timeout=300"];
    const extraEnv = { DEBIAN_FRONTEND: "noninteractive" };
    const apt = (...command) => run("apt-get", [...options, ...command], { extraEnv });
    await apt("update");
    await apt("install", "chromium-headless-shell");
    if (!findChromium()) await apt("install", "chromium");
  }
  if (!findChromium()) {
    stop(
      "Chromium is needed: install it (on Debian: apt-get install chromium) or name it with CHROMIUM=/path/to/it.",
    );
  }
  if (!(await hasRecentChromium()))
    console.log(`Some journeys fail with this Chromium: they need version ${OLDEST_CHROMIUM} or newer.`);
}

const SOURCES = [
  ...["platform", "core", "ui", "frame", "features", "app"],
  ...[
    "tools/browser.mts",
    "tools/libraries.mts",
    "tools/loading.mts",
    "tools/vite.config.mts",
    "package-lock.json",
  ],
];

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
  return file;
}
