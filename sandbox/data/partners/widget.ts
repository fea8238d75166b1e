import { type Answer, text } from "../../frame/routes";

const STYLE = `
body { margin: 0 !important; padding: 24px; font: 400 1rem/1.5 system-ui, sans-serif; color: CanvasText; }
h1 { margin: 0 0 8px; font-size: 1.5rem; line-height: 1.25; }
p { margin: 0 0 24px; }
button { display: block; width: 100%; min-height: 56px; margin-bottom: 12px; padding: 12px 16px; font: inherit; font-weight: 500;
  text-align: start; color: inherit; background: Canvas; border: 1px solid #8fa2ad; border-radius: var(--radius, 16px); cursor: pointer; }
button.quiet { text-align: center; background: none; border: 0; text-decoration: underline; }`;

/**
 * A partner's script, which draws into the page that loads it. Its source may use `isSpanish` and
 * `draw(title, text, [{ label, onPress, isQuiet }])`.
 */
export function widget(source: string): Answer {
  const script = `(() => {
const isSpanish = document.documentElement.lang.startsWith("es");
const element = (tag, fields) => Object.assign(document.createElement(tag), fields);
function draw(title, text, choices) {
  document.head.append(element("style", { textContent: ${JSON.stringify(STYLE)} }));
  const buttons = choices.map(({ label, onPress, isQuiet }) =>
    element("button", { textContent: label, onclick: onPress, className: isQuiet ? "quiet" : "" }));
  const main = element("main");
  main.append(element("h1", { textContent: title }), element("p", { textContent: text }), ...buttons);
  document.body.append(main);
}
${source}
})();`;
  return text(script, "text/javascript; charset=utf-8");
}

/** For a partner's page in the in-app browser: `tell(functionName, data)` speaks to the app. */
export const tellScript = (module: string) => `<script>
const tell = (functionName, data) =>
  (window.ReactNativeWebView ?? parent).postMessage(JSON.stringify({ module: "${module}", functionName, data }));
</script>`;
