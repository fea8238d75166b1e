import type { SecurityScoreType } from "@quarvel/core/types";
import type { ScoreData } from "@quarvel/features/security/device-details";
import { type Localized, speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { linkClick } from "../services/reports";
import { ADVANCED_PATH, forLine } from "./links";
import { scoreOf } from "./score";
import { phoneViewOf } from "./view";

const LEVELS: { from: number; title: Localized }[] = [
  { from: 100, title: { en: "Fully protected", es: "Protección completa" } },
  { from: 80, title: { en: "Well protected", es: "Bien protegido" } },
  { from: 60, title: { en: "Could be safer", es: "Podría ser más seguro" } },
  { from: 0, title: { en: "At risk", es: "En riesgo" } },
];

type Words = { title: Localized; done: Localized; open: Localized };

const PARTS: Record<SecurityScoreType, Words> = {
  spamProtection: {
    title: { en: "Spam calls", es: "Llamadas de spam" },
    done: { en: "They don't ring.", es: "No suenan." },
    open: { en: "Spam calls ring.", es: "Las llamadas de spam suenan." },
  },
  fraudProtection: {
    title: { en: "Fraud calls", es: "Llamadas de fraude" },
    done: { en: "They don't ring.", es: "No suenan." },
    open: { en: "Fraud calls ring.", es: "Las llamadas de fraude suenan." },
  },
  operatingSystem: {
    title: { en: "System updates", es: "Actualizaciones del sistema" },
    done: { en: "The phone is up to date.", es: "El teléfono está al día." },
    open: { en: "An update is waiting.", es: "Hay una actualización pendiente." },
  },
  vexlon: {
    title: { en: "Vexlon protection", es: "Protección Vexlon" },
    done: { en: "It watches for harmful apps.", es: "Vigila las apps dañinas." },
    open: { en: "Vexlon is off on this phone.", es: "Vexlon está desactivado en este teléfono." },
  },
  upgradeSecurity: {
    title: { en: "Advanced protection", es: "Protección avanzada" },
    done: { en: "Fake websites are blocked.", es: "Los sitios falsos se bloquean." },
    open: { en: "Advanced protection is off.", es: "La protección avanzada está desactivada." },
  },
};

/** The score of the phone asked for, with the first thing that would better it. */
export function scoreDataOf(call: Call): ScoreData | undefined {
  const view = phoneViewOf(call);
  if (!view) return undefined;
  const { line, protection } = view;
  const say = speaking(call);
  const { score, parts } = scoreOf(call, line);
  const missing = parts.find(({ isDone }) => !isDone);
  return {
    title: LEVELS.find(({ from }) => score >= from)?.title[call.language],
    subtitle: missing
      ? PARTS[missing.type].open[call.language]
      : say("Nothing left to do.", "No queda nada por hacer."),
    score,
    lineNumber: line.ctn,
    parts: parts.map(({ type, isDone }) => ({
      type,
      isDone,
      title: PARTS[type].title[call.language],
      description: PARTS[type][isDone ? "done" : "open"][call.language],
    })),
    optInCta:
      protection.status === "PLUS_ACTIVE"
        ? undefined
        : {
            title: say("Turn on advanced protection", "Activar la protección avanzada"),
            url: forLine(ADVANCED_PATH, line),
            requiresAuth: true,
            analyticsLinkClick: linkClick("Turn on advanced protection", ADVANCED_PATH),
          },
  };
}
