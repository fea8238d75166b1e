import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { licenseHtml } from "@quarvel/core/license";
import { IS_IOS } from "@quarvel/core/utils/pure";
import { translate } from "../texts";

interface UserAgreement {
  source: { html: string };
  headerText: string;
  acceptButton: string;
}

/** iOS colours its web views by itself; others would show them on a ground that is not the page's. */
export function getUserAgreementTemplate(ground: string, text: string, link: string): UserAgreement {
  return {
    source: { html: IS_IOS ? iosPage() : colouredPage(ground, text, link) },
    headerText: translate("eula.headerText"),
    acceptButton: translate("eula.acceptButton"),
  };
}

const colouredPage = (ground: string, text: string, link: string) =>
  page(`body { background: ${ground}; color: ${text}; } a { color: ${link}; }`);

const iosPage = () => page("");

function page(colors: string): string {
  const language = isCurrentLanguageSpanish() ? "es" : "en";
  return `<!doctype html><html lang="${language}"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>:root { color-scheme: light dark; }
body { margin: 0 24px 24px; font: 1rem/1.5 system-ui, sans-serif; }
h2 { margin: 24px 0 8px; font-size: 1.125rem; line-height: 1.25; } p { margin: 0; } ${colors}</style>
</head><body>${licenseHtml(language)}</body></html>`;
}
