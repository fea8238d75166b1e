import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { brotliCompressSync, constants, gzipSync } from "node:zlib";
import { fingerprint, readMark, root, run, writeMark } from "./setup.mjs";

export const webFolder = join(root, "dist/web");

/** Exports the browser app, if a source changed since the last time. */
export async function buildWeb() {
  const now = fingerprint();
  if (existsSync(join(webFolder, "index.html")) && readMark("web-build") === now)
    return { code: 0, output: "" };
  rmSync(webFolder, { recursive: true, force: true });
  const result = await exportApp(["web"], webFolder, WITHOUT_UNUSED_EXPORTS);
  if (result.code === 0) {
    compress(webFolder);
    writeMark("web-build", now);
  }
  return result;
}

// A sixth less to load, for a slower build: browsers feel it, phones have the whole bundle already.
const WITHOUT_UNUSED_EXPORTS = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: "1", EXPO_UNSTABLE_TREE_SHAKING: "1" };

export function exportApp(platforms, folder, extraEnv = {}, project = join(root, "app")) {
  const args = ["export", ...platforms.flatMap((name) => ["-p", name]), "--output-dir", folder];
  return run("expo", args, { cwd: project, extraEnv: { CI: "1", ...extraEnv } });
}

// The server sends what is compressed here: a phone-sized connection is what customers have.
function compress(folder) {
  for (const file of readdirSync(folder, { recursive: true, encoding: "utf8" })) {
    if (!/\.(js|css|html|json|svg|ttf)$/.test(file)) continue;
    const path = join(folder, file);
    const bytes = readFileSync(path);
    writeFileSync(`${path}.gz`, gzipSync(bytes));
    writeFileSync(
      `${path}.br`,
      brotliCompressSync(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
    );
  }
}
