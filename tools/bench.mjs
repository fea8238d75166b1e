// npm run bench: how fast the built app is, in numbers beside their limits.
import { spawnSync } from "node:child_process";
import { join } from "node:path";
import { buildWeb, exportApp } from "./build.mjs";
import { cache, ensureChromium, env, install, root, stop } from "./setup.mjs";

install();
ensureChromium();
console.log("Building the app and the pages it is compared with …");
for (const { code, output } of [
  await buildWeb(),
  await exportApp(["web"], join(cache, "bench-scenes"), {}, join(root, "tools/bench/scenes")),
]) {
  if (code !== 0) stop(output);
}
process.exit(
  spawnSync("node", ["--import", "tsx", "tools/bench/bench.ts"], { cwd: root, env, stdio: "inherit" })
    .status ?? 1,
);
