import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { basename, join } from "node:path";
import { promisify } from "node:util";
import * as zlib from "node:zlib";
import { lane } from "./lane.mjs";
import { root, run } from "./processes.mjs";
import { fingerprint, readMark, writeMark } from "./setup.mjs";

const gzip = promisify(zlib.gzip);
const brotli = promisify(zlib.brotliCompress);
const BROTLI = { params: { [zlib.constants.BROTLI_PARAM_QUALITY]: 9 } };

/** Exports the browser app, if a source changed since the last time. */
export async function buildWeb() {
  const now = fingerprint();
  const mark = `${basename(lane.web)}-build`;
  if (existsSync(join(lane.web, "index.html")) && readMark(mark) === now) return { code: 0, output: "" };
  console.log("Building the app …");
  const result = await buildPage(join(root, "app"), lane.web);
  if (result.code === 0) writeMark(mark, now);
  return result;
}

/** Builds the page in a folder of sources for browsers. */
export async function buildPage(sources, folder) {
  const config = join(root, "tools/vite.config.mts");
  const args = ["build", sources, "--config", config, "--outDir", folder, "--logLevel", "warn"];
  // Vite allows one build of a project at a time, lest two write one folder. Here each has its own.
  const result = await run("vite", [...args, "--bypass-lock"]);
  if (result.code === 0) await compress(folder);
  return result;
}

/** Bundles the app for phones, without a phone's tools. */
export function bundleForPhones(folder, workers) {
  const args = ["export", "-p", "android", "-p", "ios", "--output-dir", folder, "--max-workers", workers];
  return run("expo", args, { cwd: join(root, "app"), extraEnv: { CI: "1" } });
}

// The server sends what is compressed here: a phone-sized connection is what customers have.
async function compress(folder) {
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" });
  await Promise.all(
    files
      .filter((file) => /\.(js|css|html|json|svg)$/.test(file))
      .map(async (file) => {
        const path = join(folder, file);
        const bytes = readFileSync(path);
        writeFileSync(`${path}.gz`, await gzip(bytes));
        writeFileSync(`${path}.br`, await brotli(bytes, BROTLI));
      }),
  );
}
