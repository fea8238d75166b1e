/*
 * Puts together the data of the assistant's main page from the stored state of the customer's
 * line. The page takes one of three forms: a notice when there is no line, a bare page report when
 * the assistant is off, and otherwise the full page for an active or paused one. For the full
 * page, reportOn supplies the facts and the count of today, buttons supplies the controls, and
 * landerPage joins the two under the names that the page expects.
 */
import type { LanderPageData } from "@quarvel/features/call-assistant/lander";
import { dayOf } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { midnightOf } from "./days";
import { noCalls } from "./labels";
import { type AssistantLine, assistantOf, isOver, takesCalls } from "./lines";
import { iconUrl } from "./media";
import { form, page, press } from "./reports";

/** One that is off has no parts. */
export function landerPage(call: Call): Partial<LanderPageData> & Record<string, unknown> {
  // The first look at a line also creates its record, so opening this page is enough to fill in
  // the starting calls that are counted below.
  const assistant = assistantOf(call);
  const say = speaking(call);
  if (!assistant) {
    return {
      notice: {
        title: say("No phone line to answer", "No hay línea telefónica que atender"),
        description: say(
          "The call assistant answers the calls of a Quarvel wireless line. There is none on your account.",
          "El asistente de llamadas atiende las llamadas de una línea móvil de Quarvel. Tu cuenta no tiene ninguna.",
        ),
      },
      analytics: { pageLoad: page("No Line") },
    };
  }
  if (assistant.state === "OFF") {
    return {
      analytics: { pageLoad: page("Off") },
    };
  }
  // The helpers use the longer names of LanderPageData; here the parts are renamed to report, menu
  // and actions, while the other facts pass through unchanged.
  const { dailyReport: report, ...facts } = reportOn(call, assistant);
  const { menuButtons: menu, actionButtons: actions } = buttons(call, assistant);
  return { ...facts, report, menu, actions };
}

function reportOn(call: Call, assistant: AssistantLine): Partial<LanderPageData> {
  const say = speaking(call);
  // The day is that of the call, not of the server, so the count starts again at the customer's
  // midnight.
  const midnight = midnightOf(call, dayOf(call));
  // A call counts once it has ended, and by its start: one still running is left out, and so is
  // one that began before midnight and ended after it. For Jane, first opened 35 minutes or more
  // after midnight, four calls began 28, 21, 14 and 7 minutes ago. The longest lasts 110 seconds,
  // so all four are over and the label says 4.
  const count = assistant.calls.filter(
    (screened) => screened.startsAt >= midnight && isOver(call, screened),
  ).length;
  return {
    statusLabel: statusOf(call, assistant),
    dailyReport: {
      icon: iconUrl(call, "calls"),
      totalScannedCallsLabel:
        count === 1
          ? say("1 call screened today", "1 llamada atendida hoy")
          : say(`${count} calls screened today`, `${count} llamadas atendidas hoy`),
      viewReportButton: {
        buttonId: "VIEW_REPORTS",
        title: say("View reports", "Ver informes"),
        linkClick: press("View reports"),
      },
      lastUpdatedLabel: say("Last updated", "Última actualización"),
    },
    lastUpdated: new Date(call.now()).toISOString(),
    analytics: { pageLoad: page("Lander") },
  };
}

/**
 * The line comes before the assistant: a paused assistant on a suspended line reports that no
 * calls arrive, since “calls ring as usual” would be untrue there. An active one on a working line
 * has no label.
 */
function statusOf(call: Call, assistant: AssistantLine): string | undefined {
  const say = speaking(call);
  if (!takesCalls(call, assistant)) return noCalls(call);
  if (assistant.state !== "PAUSED") return undefined;
  return say("Paused: calls ring as usual", "En pausa: las llamadas suenan como siempre");
}

/**
 * Depends on the state alone. Anything but PAUSED gets the pause button, which is enough because
 * landerPage has returned before this for OFF.
 */
function buttons(call: Call, { state }: AssistantLine): Partial<LanderPageData> {
  const say = speaking(call);
  return {
    menuButtons: [
      {
        buttonId: "VIEW_ALL_REPORTS",
        title: say("All reports", "Todos los informes"),
        icon: iconUrl(call, "list"),
        analytics: { linkClick: press("All reports") },
      },
      {
        buttonId: "MANAGE_TOPICS",
        title: say("Rejected topics", "Temas rechazados"),
        icon: iconUrl(call, "topics"),
        analytics: { linkClick: press("Rejected topics") },
      },
      {
        buttonId: "EDIT_PREFERENCES",
        title: say("Preferences", "Preferencias"),
        icon: iconUrl(call, "preferences"),
        analytics: { linkClick: press("Preferences") },
      },
    ],
    actionButtons: [
      state === "PAUSED"
        ? {
            buttonId: "PLAY",
            title: say("Resume assistant", "Reanudar el asistente"),
            icon: iconUrl(call, "play"),
            analytics: { linkClick: press("Resume assistant") },
            formResponse: form("Resume assistant", "Resume"),
          }
        : {
            buttonId: "PAUSE",
            title: say("Pause assistant", "Pausar el asistente"),
            icon: iconUrl(call, "pause"),
            analytics: { linkClick: press("Pause assistant") },
            formResponse: form("Pause assistant", "Pause"),
          },
      {
        buttonId: "DEACTIVATE",
        title: say("Turn off assistant", "Apagar el asistente"),
        icon: iconUrl(call, "off"),
        analytics: { linkClick: press("Turn off assistant") },
        formResponse: form("Turn off assistant", "Deactivate"),
      },
    ],
  };
}
