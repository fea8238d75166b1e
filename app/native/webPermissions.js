const { readFileSync, writeFileSync } = require("node:fs");
const { withDangerousMod } = require("expo/config-plugins");
const { withLines } = require("./additions");

const LIBRARY = "react-native-webview/package.json";
const ANSWERS = "android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java";

/**
 * Android's web view hands each page the camera and the microphone as soon as the app may use them, and the library has
 * no property against it: here pages of others than the carrier (`settings.webDomain`) are refused.
 */
const REFUSAL = {
  tag: "foreign-page",
  anchor: /public void onPermissionRequest\(final PermissionRequest request\) \{$/,
  offset: 1,
  newSrc: `        String host = request.getOrigin().getHost();
        if (host == null || !("." + host).endsWith(".quarvel.example")) {
            request.deny();
            return;
        }`,
};

exports.withOwnWebPermissions = (config) =>
  withDangerousMod(config, [
    "android",
    (mod) => {
      const library = require.resolve(LIBRARY, { paths: [mod.modRequest.projectRoot] });
      const file = library.replace("package.json", ANSWERS);
      writeFileSync(file, withLines(readFileSync(file, "utf8"), [REFUSAL]));
      return mod;
    },
  ]);
