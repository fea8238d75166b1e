import type { IOTExceptionList } from "@quarvel/features/internet/exceptions";
import { dayOfMoment } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Home } from "../household/model";
import { pageReport } from "../services/reports";
import { clicked } from "./home";

/** The app learns it from the list. */
export const BLOCK_PATH = "/v1/internet-security/block";

export function exceptionsPage(call: Call, { ban, devices, securityExceptions }: Home): IOTExceptionList {
  const say = speaking(call);
  const dayText = (moment: number) =>
    new Date(dayOfMoment(call, moment)).toLocaleDateString(`${call.language}-US`, {
      dateStyle: "long",
      timeZone: "UTC",
    });
  return {
    description: say(
      "We flagged these addresses as risky, and you allowed a device to reach them.",
      "Marcamos estas direcciones como riesgosas y permitiste que un equipo acceda a ellas.",
    ),
    exceptions: securityExceptions.map(({ id, url, macId, allowedAt }) => ({
      id,
      address: url,
      deviceName: devices.find((device) => device.macId === macId)?.name,
      dateAllowed: dayText(allowedAt),
      block: { url: BLOCK_PATH, id, ban },
    })),
    empty: {
      title: say("No exceptions", "No hay excepciones"),
      description: say(
        "All risky addresses are blocked on your network.",
        "Todas las direcciones riesgosas están bloqueadas en tu red.",
      ),
    },
    details: {
      title: say("Allowed address", "Dirección permitida"),
      urlLabel: say("Address", "Dirección"),
      deviceLabel: say("Device", "Equipo"),
      dateAllowedLabel: say("Date allowed", "Fecha del permiso"),
      blockLabel: say("Block address", "Bloquear dirección"),
      blockedMessage: say("Address blocked", "Dirección bloqueada"),
      ...clicked("Block address", "support/internet/security/exceptions"),
    },
    analytics: pageReport("Internet Security Exceptions", "support/internet/security/exceptions"),
  };
}
