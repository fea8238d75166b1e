import { escapeHtml } from "../../frame/page";
import type { GuestCall } from "../../frame/routes";
import { ADVANCED_PATH, BASIC_PATH, ENROLL_PATH } from "./links";

const TEXTS = {
  [ENROLL_PATH]: {
    what: "enroll",
    en: ["Start call blocking", "Call blocking is on. Choose in the app what happens to unwanted calls."],
    es: [
      "Activar el bloqueo",
      "El bloqueo está activo. Elige en la app qué pasa con las llamadas no deseadas.",
    ],
  },
  [BASIC_PATH]: {
    what: "basic",
    en: ["Turn on protection", "Protection is on."],
    es: ["Activar la protección", "La protección está activa."],
  },
  [ADVANCED_PATH]: {
    what: "advanced",
    en: ["Turn on advanced protection", "Advanced protection is on."],
    es: ["Activar la protección avanzada", "La protección avanzada está activa."],
  },
} as const;

/** On the pages that change how a phone is protected: the button that does it, for the phone that the address names. */
export function protectionButtonOn({ customer, query, language }: GuestCall, path: string): string {
  const texts = Object.entries(TEXTS).find(([own]) => own === path)?.[1];
  const lines = customer?.accounts.flatMap((account) => account.lines) ?? [];
  const line = lines.find(({ ctn }) => ctn === query.line) ?? lines[0];
  if (!texts || !line) return "";
  const [label, done] = texts[language];
  const body = JSON.stringify({ what: texts.what, ctn: line.ctn });
  const start = `fetch("/msapi/mobile-security/start", { method: "POST", headers: { "content-type": "application/json" }, body: ${JSON.stringify(body)} })
.then(async (answer) => {
  const { errorTitle = "", errorMessage = "" } = answer.ok ? {} : await answer.json();
  document.getElementById("protected").textContent = answer.ok ? ${JSON.stringify(done)} : errorTitle + ". " + errorMessage;
  if (answer.ok) this.remove();
})`;
  return `<p><b>${escapeHtml(line.name)}</b> · ${escapeHtml(line.device)}</p>
<p role="status" id="protected"></p>
<button onclick="${escapeHtml(start)}">${escapeHtml(label)}</button>`;
}
