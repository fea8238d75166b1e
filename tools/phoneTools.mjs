import { existsSync } from "node:fs";
import { homedir } from "node:os";
import { delimiter, join } from "node:path";
import { env, run, stop } from "./processes.mjs";

/** Where Android Studio puts its SDK on each system. */
const SDK_PLACES = {
  darwin: ["Library/Android/sdk"],
  linux: ["Android/Sdk", "Android/sdk"],
  win32: ["AppData/Local/Android/Sdk"],
};

/** The environment in which Gradle finds the SDK and Java, which Android Studio tells to nobody but itself. */
async function forAndroid() {
  const { ANDROID_HOME, ANDROID_SDK_ROOT, JAVA_HOME } = process.env;
  const usual = (SDK_PLACES[process.platform] ?? []).map((place) => join(homedir(), place));
  const sdk = [ANDROID_HOME, ANDROID_SDK_ROOT, ...usual].find(
    (place) => place && existsSync(join(place, "platform-tools")),
  );
  if (!sdk)
    stop(
      "Android's SDK is missing. Android Studio installs it; if it lies elsewhere, name it in ANDROID_HOME.",
    );
  const hasJava = JAVA_HOME
    ? existsSync(join(JAVA_HOME, "bin"))
    : (await run("java", ["-version"])).code === 0;
  if (!hasJava) stop("Java is missing. Install JDK 17, and name its folder in JAVA_HOME.");
  return { ANDROID_HOME: sdk, PATH: [join(sdk, "platform-tools"), env.PATH].join(delimiter) };
}

const XCODE_WANTED = "26.4";

async function forIphones(options) {
  const { code, output } = await run("xcodebuild", ["-version"]);
  if (code !== 0)
    stop(
      existsSync("/Applications/Xcode.app")
        ? `${output.trim()}\nTo choose Xcode for such commands: sudo xcode-select -s /Applications/Xcode.app`
        : "Xcode is missing. It comes from the App Store, and runs on a Mac alone.",
    );
  const [, version = XCODE_WANTED] = /Xcode ([\d.]+)/.exec(output) ?? [];
  if (version.localeCompare(XCODE_WANTED, "en", { numeric: true }) < 0)
    console.warn(`Expo asks for Xcode ${XCODE_WANTED} or newer. This is ${version}, and the build may fail.`);
  const isForDevice = options.some((option) => /^(-d|--device)(=|$)/.test(option));
  return isForDevice ? {} : { IOS_SIMULATOR: "1" };
}

/** What a build for a phone needs of this machine, as its environment. Where something is missing, a sentence says so. */
export const phoneTools = { android: forAndroid, ios: forIphones };
