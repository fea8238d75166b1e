// npm run bench [subject or subject/measure …]: how fast the built app is, in numbers beside their limits.
import { spawnSync } from "node:child_process";
import { join } from "node:path";
import { buildPage, buildWeb } from "./build.mjs";
import { lane } from "./lane.mjs";
import { cache, env, root, stop } from "./processes.mjs";
import { ensureChromium, install } from "./setup.mjs";

await install();
await ensureChromium();
console.log("Building the app and the pages it is compared with …");
for (const { code, output } of [
  await buildWeb(),
  await buildPage(join(root, "tools/bench/scenes"), join(cache, "bench-scenes")),
]) {
  if (code !== 0) stop(output);
}
process.exit(
  spawnSync("node", ["--import", "tsx", "tools/bench/bench.mts", ...process.argv.slice(2)], {
    cwd: root,
    env: { ...env, LANE: lane.number, WEB_FOLDER: lane.web },
    stdio: "inherit",
  }).status ?? 1,
);
