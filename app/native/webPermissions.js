const { readFileSync, writeFileSync } = require("node:fs");
const { withDangerousMod } = require("expo/config-plugins");
const { withLines } = require("./additions");

const LIBRARY = "react-native-webview/package.json";
const SOURCES = "android/src/main/java/com/reactnativecommunity/webview";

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

/**
 * A page's field for a new photo opens nothing where the camera was refused or is missing, and from then on no other
 * field of that page opens, either. Here it offers the files that are there.
 */
const CHOICE = {
  tag: "no-camera",
  anchor: /Intent chooserIntent = new Intent\(Intent\.ACTION_CHOOSER\);$/,
  newSrc: `        if (isCaptureEnabled && (photoIntent == null || photoIntent.resolveActivity(activity.getPackageManager()) == null)) {
            return startPhotoPickerIntent(acceptTypes, allowMultiple, callback, false);
        }`,
};

/**
 * The library asks the app about a frame's links as if the page itself wanted to go there. An advertisement in a page of
 * the carrier could open the dialler, a store or the app's own pages by itself. Documents that a page has made for a frame
 * still load there, and a pressed link still calls or writes.
 */
const FRAME = {
  tag: "frame-of-others",
  anchor: /public boolean shouldOverrideUrlLoading\(WebView view, WebResourceRequest request\) \{$/,
  offset: 1,
  newSrc: `        if (!request.isForMainFrame()) {
            String scheme = String.valueOf(request.getUrl().getScheme());
            if (scheme.equalsIgnoreCase("blob") || scheme.equalsIgnoreCase("data")) return false;
            if (!request.hasGesture() || scheme.equalsIgnoreCase("native")) return true;
        }`,
};

/** A file that leaves for the phone may be all that its page had to show, or one that only the page can read. */
const DOWNLOAD = {
  tag: "told-download",
  anchor: /webView\.setDownloadListener\(DownloadListener \{.*->$/,
  offset: 1,
  newSrc: `            webView.onMessage("quarvel-download:" + url, url)`,
};

const CHANGES = {
  "RNCWebChromeClient.java": REFUSAL,
  "RNCWebViewModuleImpl.java": CHOICE,
  "RNCWebViewClient.java": FRAME,
  "RNCWebViewManagerImpl.kt": DOWNLOAD,
};

exports.withOwnWebPermissions = (config) =>
  withDangerousMod(config, [
    "android",
    (mod) => {
      const library = require.resolve(LIBRARY, { paths: [mod.modRequest.projectRoot] });
      for (const [name, change] of Object.entries(CHANGES)) {
        const file = library.replace("package.json", `${SOURCES}/${name}`);
        writeFileSync(file, withLines(readFileSync(file, "utf8"), [change]));
      }
      return mod;
    },
  ]);
