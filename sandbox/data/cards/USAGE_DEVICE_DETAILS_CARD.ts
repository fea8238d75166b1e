/*
 * Gives the detailed usage of the viewed line: plan name, period, figures and call minutes, with a
 * link to the history. Lines not yet activated get no card.
 */
import type { UsageDetailsData } from "@quarvel/features/wireless/usage";
import type { Call } from "../../frame/routes";
import { usageViewOf } from "../device-hub/usage";
import { viewOf } from "../device-hub/view";

export default function card(call: Call): UsageDetailsData | undefined {
  const { line, state, say, link } = viewOf(call);
  if (state === "notActivated") return undefined;
  // Whatever is not picked out by name here goes on as `figures`, so a field added to the usage
  // view reaches the card too.
  const { talkMinutes, period, daysLeft, ...figures } = usageViewOf(call);
  return {
    header: say(`Usage for ${line.name}`, `Uso de ${line.name}`),
    subTitle: daysLeft,
    dataTitle: line.plan.name[call.language],
    dataTimeRangeTitle: period,
    figures,
    talkUsageTitle:
      talkMinutes === undefined
        ? undefined
        : say(`${talkMinutes} minutes of calls`, `${talkMinutes} minutos de llamadas`),
    bottomText: say(
      "Usage may be [[a few hours]] behind. Wi-Fi never counts.",
      "El uso puede tener [[unas horas]] de retraso. El Wi-Fi nunca cuenta.",
    ),
    moreInfoCTA: link("See usage history", "Ver el historial de uso", "/acctmgmt/usage"),
  };
}
