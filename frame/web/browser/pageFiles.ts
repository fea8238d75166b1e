import { appConfig } from "@quarvel/core/config";
import type { WebViewHandle } from "@quarvel/platform/web-view";

const MESSAGE = "quarvel-file:";

/**
 * A file that a page makes itself has an address that nobody else can read, and that most pages take back at once. So the
 * page keeps the last few, and hands one over when the app asks for it.
 */
export const pageFilesScript = `
(function () {
  if (window.quarvelFile) return;
  var files = [], create = URL.createObjectURL;
  URL.createObjectURL = function (file) {
    var url = create.call(URL, file);
    if (file instanceof Blob) files = files.slice(-3).concat({ url: url, file: file });
    return url;
  };
  window.quarvelFile = function (url) {
    var own = files.filter(function (kept) { return kept.url === url; })[0];
    Promise.resolve(own ? own.file : fetch(url).then(function (answer) { return answer.blob(); })).then(function (file) {
      var reader = new FileReader();
      reader.onload = function () {
        var address = String(reader.result).replace(/^data:([^;,]*)[^,]*,/, "data:$1;base64,");
        window.ReactNativeWebView.postMessage("${MESSAGE}" + url + " " + address);
      };
      reader.readAsDataURL(file);
    }, function () {});
  };
})();
true;
`;

export const isPageFile = (url: string) => url.startsWith("blob:");

let asked = "";

export function askForFile(webView: WebViewHandle | null, url: string): void {
  asked = url;
  webView?.injectJavaScript(`window.quarvelFile && window.quarvelFile(${JSON.stringify(url)}); true;`);
}

/** The file that was asked for, as a data address; "" for one that was not, and nothing for any other message. */
export function fileIn(message: unknown): string | undefined {
  if (typeof message !== "string" || !message.startsWith(MESSAGE)) return undefined;
  const end = message.indexOf(" ");
  if (!asked || message.slice(MESSAGE.length, end) !== asked) return "";
  asked = "";
  const file = message.slice(end + 1);
  // A page could name one of the phone's own, to have it sent to somebody.
  return file.startsWith("data:") ? file : "";
}

/** Store builds load nothing without a certificate. Addresses by number stay: the home's gateway has none. */
export const withCertificate = (url: string): string =>
  appConfig.isStoreBuild ? url.replace(/^http:\/\/(?![\d.]+(?:[:/?#]|$)|\[)/i, "https://") : url;
