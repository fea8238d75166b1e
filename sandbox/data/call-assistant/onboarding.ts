/*
 * Supplies the introduction that a customer pages through before turning the assistant on:
 * screening, reporting, facts and activation. One call builds all four pages at once, with their
 * texts, media addresses and reports; the record of the line is needed just for the number on the
 * last page.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import type { OnBoardingData } from "@quarvel/features/call-assistant/onboarding";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { ownAssistant } from "./lines";
import { iconUrl, mediaUrl } from "./media";
import { form, page, press } from "./reports";

/**
 * The introPage is left out of the type, so whoever sends the complete OnBoardingData has to add
 * it. The line is looked up through ownAssistant, which is meant for routes that need one; a
 * customer without a phone gets no pages from here, not even the first three.
 */
export function onboarding(call: Call): Omit<OnBoardingData, "introPage"> {
  const say = speaking(call);
  // Makes the button that leads onward from a page. The title is the same throughout, so the page
  // name goes into the report to tell the clicks apart: next("Info") reports “Next from Info”.
  const next = (from: string) => ({ title: say("Next", "Siguiente"), linkClick: press(`Next from ${from}`) });
  // The first three pages can be left by button or by swipe and report each way separately. The
  // activation page has no swipe report and does not use next: its button turns the assistant on,
  // so it has its own title, its own click and a form response with the event “Activate”.
  return {
    callScreeningPage: {
      data: {
        title: say("It answers, you read along", "Contesta, y tú lees la conversación"),
        subtitle: say(
          "Follow the conversation word by word. Take over at any time, or have the call rejected.",
          "Sigue la conversación palabra por palabra. Contesta cuando quieras o haz que rechace la llamada.",
        ),
        description: say("See how it works", "Mira cómo funciona"),
        videoUrl: mediaUrl(call, "screening.mp4"),
        firstFrameUrl: mediaUrl(call, "first.jpg"),
        lastFrameUrl: mediaUrl(call, "last.jpg"),
      },
      continueCta: next("Screening"),
      swipeAnalytics: press("Swipe from Screening"),
      analyticsPageLoad: page("Screening Introduction"),
    },
    reportingPage: {
      data: {
        title: say("Every call in one report", "Todas las llamadas en un informe"),
        subtitle: say(
          "See what was important, what was rejected, and read what was said.",
          "Mira qué fue importante, qué se rechazó, y lee lo que se dijo.",
        ),
      },
      continueCta: next("Reporting"),
      swipeAnalytics: press("Swipe from Reporting"),
      analyticsPageLoad: page("Reporting Introduction"),
    },
    infoPage: {
      data: {
        title: say("Good to know", "Conviene saberlo"),
        subtitle: say("You stay in charge of your calls.", "Tú sigues al mando de tus llamadas."),
        facts: [
          {
            icon: iconUrl(call, "assistant"),
            text: say(
              "Callers hear that an assistant is speaking.",
              "Quien llama oye que habla un asistente.",
            ),
          },
          {
            icon: iconUrl(call, "transcript"),
            text: say(
              "Conversations are written down and kept for 30 days.",
              "Las conversaciones se guardan por escrito durante 30 días.",
            ),
          },
          {
            icon: iconUrl(call, "shield"),
            text: say("Emergency services always get through.", "Los servicios de emergencia siempre pasan."),
          },
        ],
      },
      continueCta: next("Info"),
      swipeAnalytics: press("Swipe from Info"),
      analyticsPageLoad: page("Info"),
    },
    activatePage: {
      data: {
        title: say("Turn it on for your line", "Enciéndelo para tu línea"),
        subtitle: say(
          "You can pause it or turn it off at any time.",
          "Puedes pausarlo o apagarlo cuando quieras.",
        ),
        lineLabel: formatCtn(ownAssistant(call).ctn),
        terms: say(
          "By turning it on, you agree that calls to this line are answered and written down by an automated assistant.",
          "Al encenderlo, aceptas que un asistente automático conteste y transcriba las llamadas a esta línea.",
        ),
      },
      continueCta: { title: say("Turn on", "Encender"), linkClick: press("Turn on assistant") },
      activateFormResponse: form("Turn on assistant", "Activate"),
      analyticsPageLoad: page("Activation"),
    },
  };
}
