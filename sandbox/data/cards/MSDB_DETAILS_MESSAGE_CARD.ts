/*
 * Picks at most one message for the phone in view, by the single standing that standingOf gives
 * its line. The standings that need a step elsewhere carry a button with the line in its link; the
 * others carry text alone or give no message.
 */
import type { MessageData } from "@quarvel/features/security/device-details";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { BASIC_PATH, ENROLL_PATH, forLine } from "../protection/links";
import { actionOf, phoneViewOf, standingOf } from "../protection/view";

/** What needs a look on this phone, if anything does. */
const card: Card = (call): MessageData | undefined => {
  const view = phoneViewOf(call);
  if (!view) return undefined;
  const { line, say } = view;
  // Shared by the two cases that have a button.
  const analytics = {
    impressionClick: reportsOf("Security Message", "Phone message", "/wireless").linkClick,
  };
  switch (standingOf(call, line)) {
    case "notEnrolled":
      return {
        iconType: "warning",
        title: say("Call blocking isn't set up", "El bloqueo de llamadas no está configurado"),
        subtitle: say(
          "Start it for free, and unwanted calls no longer ring.",
          "Actívalo gratis y las llamadas no deseadas dejarán de sonar.",
        ),
        action: actionOf("UPGRADE", say("Get started", "Comenzar"), forLine(ENROLL_PATH, line)),
        analytics,
      };
    // No action and no analytics here: the choice is made further down the same page, as the text
    // says.
    case "callsRing":
      return {
        iconType: "warning",
        title: say("Unwanted calls ring here", "Aquí suenan llamadas no deseadas"),
        subtitle: say(
          "Choose below what happens to them on this phone.",
          "Elige abajo qué pasa con ellas en este teléfono.",
        ),
      };
    case "unprotected":
      return {
        iconType: "warning",
        title: say("Protection is off", "La protección está desactivada"),
        subtitle: say(
          "Harmful apps and links can reach this phone.",
          "Apps y enlaces dañinos pueden llegar a este teléfono.",
        ),
        action: actionOf("UPGRADE", say("Turn it on", "Activarla"), forLine(BASIC_PATH, line)),
        analytics,
      };
    // Every other standing, such as "fine", leaves the place of the message empty.
    default:
      return undefined;
  }
};

export default card;
