import { type Answer, html } from "./routes";

/** The look that all pages of the carrier's web site share: the app's own colours and typeface. */
const FACES = { 400: "Regular", 500: "Medium", 700: "Bold" };

const FONTS = Object.entries(FACES).map(
  ([weight, name]) =>
    `@font-face { font-family: Geist; font-weight: ${weight}; src: url(/fonts/${weight}${name}); font-display: swap; }`,
);

const STYLE = `${FONTS.join("\n")}
:root { color-scheme: light dark; --page: #fff; --text: #263843; --title: #13232d; --quiet: #4f616c; --line: #62747f;
  --active: #0079b1; --link: #00689d; --urgent: #bf2a37; --action: #0b4a6e; --on-action: #fff; --field: #fff; }
@media (prefers-color-scheme: dark) { :root { --page: #0c161c; --text: #dce6ec; --title: #f2f7fa; --quiet: #aebec8;
  --line: #8fa2ad; --active: #7ccbee; --link: #7ccbee; --urgent: #ff9a97; --action: #a5dff7; --on-action: #000406; --field: #17252e; } }
* { box-sizing: border-box; }
body { margin: 0; padding: 24px; font: 400 1rem/1.5 Geist, system-ui, sans-serif; font-synthesis: none; color: var(--text); background: var(--page); }
h1 { margin: 0 0 8px; font-size: 1.5rem; line-height: 1.25; letter-spacing: -0.02em; color: var(--title); }
h2 { margin: 24px 0 8px; font-size: 1.125rem; font-weight: 500; color: var(--title); }
p { margin: 0 0 24px; }
.column { max-width: 432px; margin: auto; }
label { display: block; margin-bottom: 4px; font-size: 0.8125rem; color: var(--quiet); }
input, select { width: 100%; min-height: 56px; margin-bottom: 16px; padding: 0 16px; font: inherit; color: var(--title); background: var(--field); border: 1px solid var(--line); border-radius: 8px; }
input:focus, select:focus { outline: 1px solid var(--active); border-color: var(--active); }
button, .button { display: block; width: 100%; min-height: 48px; margin-bottom: 12px; padding: 12px 24px; font: inherit; font-weight: 500; text-align: center; text-decoration: none; color: var(--on-action); background: var(--action); border: 1px solid var(--action); border-radius: 999px; cursor: pointer; }
button.quiet { color: var(--action); background: none; }
button.row { margin: 0; padding: 12px 0; text-align: start; color: var(--link); background: none; border: 0; border-radius: 0; }
button.row small { display: block; font-weight: 400; color: var(--quiet); }
button:disabled { opacity: 0.6; }
button:focus-visible, a:focus-visible { outline: 2px solid var(--active); outline-offset: 2px; }
a { color: var(--link); }
[role="alert"] { color: var(--urgent); }
[role="alert"]:empty { display: none; }`;

export function page(title: string, body: string, language = "en"): Answer {
  return html(`<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>${STYLE}</style>
</head>
<body>
${body}
</body>
</html>`);
}

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);
}
