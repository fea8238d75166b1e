/*
 * Generates the native project for the system under test with Expo's prebuild and checks the text
 * of the resulting files. One copy of the app is made and generated before the tests, shared by
 * them through `project`, and deleted at the end. Most checks are patterns over native sources, so
 * they prove that lines are there and in order, not that the project builds. Tests for one system
 * are skipped on the other, and the simulator test generates again, so it has to stay behind those
 * that read the first result.
 */
import { execFileSync } from "node:child_process";
import { cpSync, globSync, mkdirSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { join, resolve } from "node:path";
import { afterAll, beforeAll, expect, it } from "@jest/globals";
import { appConfig, settings } from "@quarvel/core/config";
import { FontsFamily } from "@quarvel/ui/theme";
import { Platform } from "react-native";
import { registeredComponent } from "./rig/phone";
import { root } from "./rig/sources";

/**
 * Where each system keeps the same facts, and how it writes them. The tests for both systems read
 * files and patterns from here. For iPhones the component's name comes from Expo's own source, not
 * from the generated project.
 */
const NATIVE = Platform.select({
  android: {
    start: "android/**/MainActivity.kt",
    componentName: /getMainComponentName\(\): String = "(\w+)"/,
    links: "android/app/src/main/AndroidManifest.xml",
    declared: (host: string) => `android:scheme="https" android:host="${host}"`,
    otherApps: "android/app/src/main/AndroidManifest.xml",
    domivo: '<data android:scheme="domivo"/>',
  },
  default: {
    start: join(root, "node_modules/expo/ios/AppDelegates/ExpoReactNativeFactoryProvider.swift"),
    componentName: /reactNativeFactoryModuleName: String \{\s+return "(\w+)"/,
    links: "ios/*/*.entitlements",
    // An iPhone entitlement lists a host with the prefix applinks: and no scheme, where Android's
    // manifest names scheme and host separately.
    declared: (host: string) => `<string>applinks:${host}</string>`,
    otherApps: "ios/*/Info.plist",
    domivo: "<string>domivo</string>",
  },
});

let project: string;
/**
 * Reads the first file that matches, relative to the project. An absolute pattern, such as the
 * iPhone `start`, stays absolute through resolve. When nothing matches, resolve gets undefined and
 * throws, so a missing file fails the test.
 */
const generated = (files: string) =>
  readFileSync(resolve(project, globSync(files, { cwd: project })[0]!), "utf8");
/**
 * On Android this yields [it, it.skip], on iPhones [it.skip, it]. The tests of the other system
 * are thus reported as skipped.
 */
const [onAndroid, onIphones] = ["android", "ios"].map((system) => (Platform.OS === system ? it : it.skip));

/**
 * Runs the Expo CLI in the copy with the same Node as the tests, and blocks until it is done. A
 * failing exit code throws. The given settings are spread last, so they win over the inherited
 * environment.
 */
const generate = (settings: Record<string, string> = {}) =>
  execFileSync(
    process.execPath,
    [require.resolve("expo/bin/cli"), "prebuild", "--no-install", "-p", Platform.OS],
    {
      cwd: project,
      env: {
        ...process.env,
        ...{ CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", EXPO_NO_GIT_STATUS: "1" },
        ...settings,
      },
      stdio: "pipe",
    },
  );

// In a copy, so that a developer's own native projects and libraries stay as they are.
beforeAll(() => {
  // mkdtempSync makes only the last folder of its path, so .cache has to exist first.
  mkdirSync(join(root, ".cache"), { recursive: true });
  // The copy lies below the root, so Node's search for packages climbs from it to the root's
  // node_modules, and only what may be changed needs copying.
  project = mkdtempSync(join(root, ".cache/prebuild-"));
  for (const name of [
    "app.json",
    "app.config.js",
    "package.json",
    "index.ts",
    "locales",
    "native",
    "pictures",
  ]) {
    cpSync(join(root, "app", name), join(project, name), { recursive: true });
  }
  const webView = "node_modules/react-native-webview";
  // The web view library is copied as well, because the tests read its Java sources inside the
  // project, as they are after generating.
  cpSync(join(root, webView), join(project, webView), { recursive: true });
  generate();
});
afterAll(() => rmSync(project, { recursive: true, force: true }));

it("the generated project starts a component that the app registers", () => {
  // The pattern's first group is the name that native code asks for at the start. It must be one
  // that the app's JavaScript registers, or nothing would be drawn.
  const [, name = ""] = NATIVE.componentName.exec(generated(NATIVE.start)) ?? [];
  expect(registeredComponent(name)?.name).toBe("InitWrapper");
});

it("the generated project declares the hosts whose links the app follows", () => {
  const { webDomain, shortLinkUrl, pushLoginDomain } = settings;
  // Each name becomes a subdomain: with the web domain "shop.test", "m" gives "m.shop.test".
  const onDomain = ["www", "m", appConfig.qrLinkDomain].map((name) => `${name}.${webDomain}`);
  for (const host of [...onDomain, new URL(shortLinkUrl).host, pushLoginDomain]) {
    expect(generated(NATIVE.links)).toContain(NATIVE.declared(host));
  }
});

it("the generated project may see whether Domivo is installed", () => {
  expect(generated(NATIVE.otherApps)).toContain(NATIVE.domivo);
});

onAndroid!("the generated project hands over the newest link or push alone", () => {
  // The flag s lets .+ run across lines, so the pattern fixes an order: the intent is set, its
  // data and message id are cleared, and only then does super.onCreate run.
  expect(generated("android/**/MainActivity.kt")).toMatch(
    /setIntent\(intent\).+intent\.data = null.+removeExtra\("google\.message_id"\).+super\.onCreate/s,
  );
});

onAndroid!("the generated project sends a change once, and keeps no answers", () => {
  const application = generated("android/**/MainApplication.kt");
  // The client factory has to be set before React Native is loaded, so that clients made during
  // loading already carry the interceptor.
  expect(application).toMatch(
    /setOkHttpClientFactory.+createClientBuilder\(\).+addInterceptor\(::sendOnce\).+loadReactNative\(this\)/s,
  );
});

onAndroid!("the generated project gives the camera to pages of the carrier alone", () => {
  expect(generated("node_modules/**/RNCWebChromeClient.java")).toMatch(
    new RegExp(
      `onPermissionRequest\\(.+\\) {\\n.+\\n.+getHost.+\\n.+"\\.${settings.webDomain}"\\)\\) {\\n +request\\.deny`,
    ),
  );
});

onAndroid!(
  "a page's field for a photo offers files in the generated project where no camera can be used",
  () => {
    // The pattern ties the new return to the place where no photo intent exists, ahead of the line
    // that builds the chooser.
    expect(generated("node_modules/**/RNCWebViewModuleImpl.java")).toMatch(
      /photoIntent == null .+\n +return startPhotoPickerIntent\(.+, false\);\n(.+\n){2} +Intent chooserIntent = new/,
    );
  },
);

onAndroid!("devices without a rear camera or a microphone find the app in the store", () => {
  // Android's store infers required hardware from camera and microphone permissions unless the
  // manifest marks it as not required.
  const manifest = generated("android/app/src/main/AndroidManifest.xml");
  for (const part of ["camera", "camera.autofocus", "microphone"])
    expect(manifest).toContain(`android:name="android.hardware.${part}" android:required="false"`);
});

onAndroid!("no link passes for a push in the generated project, at the app's start or later", () => {
  // The group has to match twice, each time with the message id removed before super is called.
  // One guarded entry point alone would not pass.
  expect(generated("android/**/MainActivity.kt")).toMatch(
    /(data != null\) intent\.removeExtra\("google\.message_id"\).+super\.on(NewIntent|Create).+){2}/s,
  );
});

onAndroid!(
  "the generated project keeps open forms when the text's size changes, and pages out of the app switcher",
  () => {
    // Without the flag s, the activity's name and its configChanges have to stand on one line of
    // the manifest.
    expect(generated("android/app/src/main/AndroidManifest.xml")).toMatch(
      /MainActivity".+configChanges=".+fontScale/,
    );
    expect(generated("android/**/MainActivity.kt")).toMatch(
      /setRecentsScreenshotEnabled\(false\).+super\.onCreate/s,
    );
  },
);

onAndroid!("the generated project reaches the sandbox from both kinds of development build", () => {
  for (const variant of ["debug", "debugOptimized"]) {
    expect(generated(`android/app/src/${variant}/res/xml/network_security.xml`)).toContain(
      '<base-config cleartextTrafficPermitted="true" />',
    );
  }
});

onAndroid!("the generated project gives Gradle room for a release", () => {
  expect(generated("android/gradle.properties")).toMatch(/^org\.gradle\.jvmargs=.+MaxMetaspaceSize=1024m/m);
});

onIphones!("the generated project keeps no answers, and still the session's cookies", () => {
  expect(generated("ios/*/AppDelegate.swift")).toMatch(
    /ConfigurationProvider \{.+httpCookieStorage = \.shared.+urlCache = nil.+ReactNativeDelegate\(\)/s,
  );
});

onIphones!("the generated project starts in a scene, and gives each of its reasons in Spanish, too", () => {
  const [info, spanish] = [generated("ios/*/Info.plist"), generated("ios/**/es.lproj/InfoPlist.strings")];
  expect(info).toContain("<string>EXExpoAppSceneDelegate</string>");
  // Collects the key of each usage text in Info.plist, so a permission added later is checked
  // without a change here.
  const reasons = [...info.matchAll(/<key>(NS\w+UsageDescription)/g)].map(([, name]) => name);
  // One known key is demanded first, since an empty list would let the next check pass with
  // nothing compared.
  expect(reasons).toContain("NSPhotoLibraryAddUsageDescription");
  expect(reasons.filter((name) => !spanish.includes(`${name} = "`))).toEqual([]);
});

onAndroid!("the generated project brings the typeface in each weight", () => {
  const application = generated("android/**/MainApplication.kt");
  for (const family of Object.values(FontsFamily)) {
    // Follows a weight from code to file: the family's name leads to a font resource, its XML to a
    // file name, and that to one .ttf. If a link is missing, the name becomes "undefined" and the
    // next lookup fails.
    const [, resource] = application.match(new RegExp(`"${family}", R\\.font\\.(\\w+)`)) ?? [];
    const [, file] = generated(`android/**/res/font/${resource}.xml`).match(/@font\/(\w+)/) ?? [];
    expect(globSync(`android/**/res/font/${file}.ttf`, { cwd: project })).toHaveLength(1);
  }
});

// Last, as it changes the project.
onIphones!("the project for a simulator asks for nothing that takes a certificate", () => {
  // The setting reaches the app's config through the environment of the CLI's process, and the
  // entitlements are then read anew.
  generate({ IOS_SIMULATOR: "1" });
  expect(generated("ios/*/*.entitlements")).not.toContain("associated-domains");
});
