/*
 * Shows how much data the viewed line has used in the period, with extra rows for hotspot, texts
 * and calls where figures exist. The view supplies the line and its wording, the usage view
 * supplies the numbers, and this code joins them. A line that was not activated has no card.
 */
import type { DataUsageData } from "@quarvel/features/wireless/usage";
import type { Call } from "../../frame/routes";
import { usageViewOf } from "../device-hub/usage";
import { viewOf } from "../device-hub/view";

export default function card(call: Call): DataUsageData | undefined {
  const { line, state, say } = viewOf(call);
  if (state === "notActivated") return undefined;
  const { mobileData, hotspot, textMessages, talkMinutes, period, daysLeft } = usageViewOf(call);
  const { sharedUsageValue, totalUsageCapacityValue: limit } = mobileData;
  // A missing figure leaves a falsy entry that is filtered out at the end. Minutes are compared
  // with `undefined`, so a line with 0 minutes still gets its "0 min" row.
  const rows = [
    hotspot && { title: hotspot.title, value: `${hotspot.individualUsageValue} GB` },
    textMessages && {
      iconType: "TEXT" as const,
      title: textMessages.title,
      value: `${textMessages.individualUsageValue}`,
    },
    talkMinutes !== undefined && {
      iconType: "PHONE" as const,
      title: say("Calls", "Llamadas"),
      value: `${talkMinutes} min`,
    },
  ];
  // The percentage text opens with a space so it can follow a number: a limit of 50 gives " GB of
  // 50 GB". Without a limit it speaks of unlimited data.
  return {
    title: say("Data usage", "Uso de datos"),
    deviceUsage: {
      ...mobileData,
      cardType: line.plan.isShared ? "SHARED" : "UNKNOWN",
      totalUsagePercentageText: limit
        ? say(` GB of ${limit} GB`, ` GB de ${limit} GB`)
        : say(" GB of unlimited data", " GB de datos ilimitados"),
      allDevicesUsageText: say(`All lines: ${sharedUsageValue}GB`, `Todas las líneas: ${sharedUsageValue}GB`),
      daysLeft,
      usage: period,
      additionalInfo: say("Usage may be a few hours behind", "El uso puede tener horas de retraso"),
      tooltipText: say(
        "Data used on other networks can take up to three days to show.",
        "Los datos usados en otras redes pueden tardar hasta tres días en aparecer.",
      ),
    },
    moreInfoSection: { title: say("More information", "Más información"), rows: rows.filter((row) => !!row) },
  };
}
