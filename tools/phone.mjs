// npm run android, npm run ios: builds the app for a phone or simulator and starts it there.
import { join } from "node:path";
import { end, launch, root, run, stop } from "./processes.mjs";
import { install } from "./setup.mjs";

const PHONES = {
  android: { tool: "adb", ask: "--version", from: "Android Studio's SDK, with its platform-tools on PATH" },
  ios: { tool: "xcodebuild", ask: "-version", from: "Xcode on a Mac" },
};
const target = process.argv[2];
const phone = PHONES[target];
if (!phone) stop("Say which phone: npm run android, or npm run ios.");
if ((await run(phone.tool, [phone.ask])).code !== 0)
  stop(`${phone.tool} is missing. It comes with ${phone.from}.`);

await install();
launch("expo", [`run:${target}`], {
  cwd: join(root, "app"),
  extraEnv: { EXPO_OFFLINE: "" },
  stdio: "inherit",
}).on("close", end);
