// The app as iOS and Android run it, drawn by the phones' renderer. `PHONE_ONLY=features/home npx jest` runs one folder's share.
const { join } = require("node:path");

const rig = (file) => join(__dirname, "e2e/phones/rig", file);
const only = process.env.PHONE_ONLY?.split(",").filter(Boolean) ?? [];

/** Libraries that come as modules, which Jest cannot load as they are. */
const TO_COMPILE = [
  "react-native",
  "@react-native",
  "expo",
  "@expo",
  "@react-navigation",
  "standard-navigation",
  "immer",
  "react-redux",
  "@reduxjs",
  "d3-",
  "lottie-react-native",
  "@native-html",
  "stringify-entities",
  "character-entities",
  "supercluster",
  "kdbush",
  "marked",
];

const SCRIPTS = "\\.[jt]sx?$";

function project(platform) {
  const { watchPlugins: _, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  const { [SCRIPTS]: scripts, ...assets } = preset.transform;
  const babel = {
    caller: scripts[1].caller,
    configFile: join(__dirname, "app/babel.config.js"),
    plugins: [rig("importAsRequire.cjs")],
  };
  return {
    ...preset,
    displayName: platform,
    rootDir: __dirname,
    roots: ["platform", "core", "ui", "frame", "features", "app", "e2e"],
    cacheDirectory: ".cache/jest",
    testMatch: undefined,
    // The tests that find sheets and screens by themselves choose among them.
    testRegex: (only.length ? [...only, "e2e/phones/(sheets|screens)"] : [""]).map(
      (path) => `${path.replace(/\.phone\.tsx$/, "")}.*\\.phone\\.tsx$`,
    ),
    testEnvironment: rig("environment.cjs"),
    resolver: rig("resolver.cjs"),
    transform: { ...assets, "\\.m?[jt]sx?$": [rig("compiler.cjs"), babel] },
    transformIgnorePatterns: [
      `/node_modules/(?!${TO_COMPILE.join("|")})`,
      "/node_modules/react-native-(reanimated|worklets)/plugin/",
      "/node_modules/@react-native/babel-preset/",
    ],
    setupFiles: [...preset.setupFiles, "react-native-gesture-handler/jestSetup"],
    setupFilesAfterEnv: [rig("libraries.tsx"), rig("setup.ts")],
  };
}

module.exports = {
  projects: [project("ios"), project("android")],
  testTimeout: 300_000,
  watchman: false,
  // A worker keeps the app of every file that it has run: a full one is replaced.
  workerIdleMemoryLimit: "1GB",
};
