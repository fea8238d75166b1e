// npm run android, npm run ios: builds the app for a phone or simulator and starts it there, with its sandbox.
import { join } from "node:path";
import { renewProject } from "./nativeProject.mjs";
import { startPhoneSandbox } from "./phoneSandbox.mjs";
import { phoneTools } from "./phoneTools.mjs";
import { freePort } from "./ports.mjs";
import { binaries, end, launch, root, stop } from "./processes.mjs";
import { install } from "./setup.mjs";

const [target, ...options] = process.argv.slice(2);
const findTools = phoneTools[target];
if (!findTools) stop("Say which phone: npm run android, or npm run ios.");
const extraEnv = {
  ...(await findTools(options)),
  // CocoaPods and the devices' tools are asked for over the network.
  EXPO_OFFLINE: "0",
  EXPO_NO_TYPESCRIPT_SETUP: "1",
  // A number is for the stores, and such a build takes no site. Whoever makes both may have it exported.
  BUILD_NUMBER: "",
};

await install();
// An empty one stands for the carrier's own hosts.
extraEnv.EXPO_PUBLIC_SITE_URL = process.env.EXPO_PUBLIC_SITE_URL ?? (await startSandbox());
const isReady = await renewProject(target, {
  root,
  settings: { ...process.env, ...extraEnv },
  generate: async () => (await expo("prebuild", "--platform", target, "--no-install")) === 0,
});
if (!isReady) await end(1);
await end(await expo(`run:${target}`, ...options));

/** Runs one of Expo's commands, which may ask something, and answers its exit code. */
function expo(...args) {
  return new Promise((done) =>
    launch("expo", args, { cwd: join(root, "app"), extraEnv, stdio: "inherit" }).on("close", done),
  );
}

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
      extraEnv,
      stdio: ["ignore", "ignore", "inherit"],
    });
  return url;
}
