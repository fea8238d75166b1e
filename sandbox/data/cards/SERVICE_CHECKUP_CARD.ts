/*
 * Reports on one wireless line: a fixed row about outages, then two diagnostics drawn from the
 * line's state and its `canRefresh` flag. Both diagnostics go through `check`, which pairs a text
 * with an error flag.
 */
import type { ServiceCheckupData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { viewOf } from "../device-hub/view";

/** Of a wireless line; an internet account has no check-up here. */
export default function card(call: Call): ServiceCheckupData | undefined {
  // This comes before `viewOf`, so an internet account never reaches the line lookups below.
  if (call.account.internet) return undefined;
  const { line, state, say } = viewOf(call);
  // One boolean picks both the text and the flag, so they cannot disagree: any state other than
  // "active" gives the "not in service" text with `hasError: true`.
  const check = (isFine: boolean, fine: string, failed: string) => ({
    message: isFine ? fine : failed,
    hasError: !isFine,
  });
  return {
    header: say("Service check-up", "Revisión del servicio"),
    outageLabels: {
      title: say("Outages", "Interrupciones"),
      description: say(
        "The network around your billing address",
        "La red cerca de tu dirección de facturación",
      ),
    },
    outages: [{ message: say("No outages reported", "No hay interrupciones"), hasError: false }],
    diagnosticLabels: {
      title: say("Diagnostics", "Diagnóstico"),
      description: say(`What we see of this ${line.device.name}`, `Lo que vemos de este ${line.device.name}`),
    },
    diagnostics: [
      check(
        state === "active",
        say("The line is active", "La línea está activa"),
        say("The line is not in service", "La línea no tiene servicio"),
      ),
      check(
        line.canRefresh,
        say("Network settings are up to date", "La configuración de red está al día"),
        say(
          "Restart the device to update its network settings",
          "Reinicia el equipo para actualizar su configuración de red",
        ),
      ),
    ],
  };
}
