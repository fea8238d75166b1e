// npm run android, npm run ios: builds the app for a phone or simulator and starts it there, with its sandbox.
import { join } from "node:path";
import { startPhoneSandbox } from "./phoneSandbox.mjs";
import { freePort } from "./ports.mjs";
import { binaries, end, launch, root, run, stop } from "./processes.mjs";
import { install } from "./setup.mjs";

const PHONES = {
  android: { tool: "adb", ask: "--version", from: "Android Studio's SDK, with its platform-tools on PATH" },
  ios: { tool: "xcodebuild", ask: "-version", from: "Xcode on a Mac" },
};
const [target, ...options] = process.argv.slice(2);
const phone = PHONES[target];
if (!phone) stop("Say which phone: npm run android, or npm run ios.");
if ((await run(phone.tool, [phone.ask])).code !== 0)
  stop(`${phone.tool} is missing. It comes with ${phone.from}.`);

await install();
const siteUrl = process.env.EXPO_PUBLIC_SITE_URL || (await startSandbox());
launch("expo", [`run:${target}`, ...options], {
  cwd: join(root, "app"),
  extraEnv: { EXPO_OFFLINE: "", EXPO_PUBLIC_SITE_URL: siteUrl },
  stdio: "inherit",
}).on("close", end);

async function startSandbox() {
  const port = Number(process.env.PORT ?? 4100);
  if (!(await freePort(port)))
    stop(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm run ${target}`);
  const { url } = await startPhoneSandbox({ port, node: join(binaries, "node") }).catch(({ message }) =>
    stop(message),
  );
  // The simulator of iOS shares this machine's addresses. Android is lent the port, once a device is there.
  if (target === "android")
    launch("adb", ["wait-for-device", "reverse", `tcp:${port}`, `tcp:${port}`], {
      stdio: ["ignore", "ignore", "inherit"],
    });
  return url;
}
