// npm run android, npm run ios: builds the app for a phone or simulator and starts it there.
import { spawnSync } from "node:child_process";
import { join } from "node:path";
import { env, install, root, stop } from "./setup.mjs";

const target = process.argv[2];
const needs = {
  android: { tool: "adb", from: "Android Studio's SDK, with its platform-tools on PATH" },
  ios: { tool: "xcodebuild", from: "Xcode on a Mac" },
}[target];
if (!needs) stop("Say which phone: npm run android, or npm run ios.");

install();
if (spawnSync(needs.tool, ["--version"], { env }).error)
  stop(`${needs.tool} is missing. It comes with ${needs.from}.`);
const { status } = spawnSync("expo", [`run:${target}`], {
  cwd: join(root, "app"),
  env: { ...env, EXPO_OFFLINE: "" },
  stdio: "inherit",
});
process.exit(status ?? 1);
