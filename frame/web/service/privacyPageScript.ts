import { settings } from "@quarvel/core/config";

const CORPORATE_SITE = `https://about.${settings.webDomain}`;
const PAGES = ["/privacy/choices-and-controls.html", "/csr/home/privacy.html", "/privacy.html"];

/** The privacy pages open with a video that fills a phone's screen. */
export const privacyPageScript = `
(function () {
  var pages = ${JSON.stringify(PAGES.map((page) => CORPORATE_SITE + page))};
  if (!pages.some(function (page) { return location.href.indexOf(page) >= 0; })) return;
  var video = document.querySelector("video");
  if (video) video.remove();
})();
`;
