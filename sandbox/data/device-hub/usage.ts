/*
 * Tells what a line has used in the current billing cycle and how long the cycle still runs. Data
 * and hotspot figures rest on two counts: the line's own, and the one set against the plan's
 * limit, which is that of the whole account when the plan is shared.
 */
import type { UsageFigure } from "@quarvel/features/wireless/usage";
import type { Call } from "../../frame/routes";
import { monthAndDay } from "../overview/wording";
import { accountCycleUsage, cycleOf, cycleUsage } from "../wireless/usage";
import { viewOf } from "./view";

/**
 * The result stays a number, so 2.34 becomes 2.3 and 3.04 becomes 3, without a trailing zero.
 */
const tenths = (gb: number) => Math.round(gb * 10) / 10;

/** This billing cycle's figures of the line, as both usage cards tell them. */
export function usageViewOf(call: Call) {
  const { line, account, say } = viewOf(call);
  const { plan } = line;
  const own = cycleUsage(call, line);
  // On a plan that is not shared this is the same object as own, so both values of a figure are
  // equal.
  const counted = plan.isShared ? accountCycleUsage(call, account) : own;
  const { firstDay, lastDay, daysLeft } = cycleOf(call, account);
  const unlimited = say("Unlimited in your plan", "Sin límite en tu plan");

  // One function serves data and hotspot because plan, own and counted hold both under the same
  // field names.
  const figure = (title: string, field: "dataGb" | "hotspotGb"): UsageFigure => {
    const limit = plan[field];
    const used = {
      title,
      individualUsageValue: tenths(own[field]),
      individualUsageUnits: "GB",
      individualUsageTextSuffix: say(" used by this line", " usados por esta línea"),
    };
    // Returning here leaves out the shared and capacity fields, since without a limit there is
    // nothing to measure against.
    if (limit === "unlimited") return { ...used, subHeader: unlimited };
    return {
      ...used,
      subHeader: say(`${limit} GB in your plan`, `${limit} GB en tu plan`),
      sharedUsageValue: tenths(counted[field]),
      sharedUsageUnits: "GB",
      sharedUsageTextSuffix: plan.isShared
        ? say(" used by all lines", " usados por todas las líneas")
        : say(" used", " usados"),
      totalUsageCapacityValue: limit,
      totalUsageCapacityUnits: "GB",
    };
  };
  const texts: UsageFigure = {
    title: say("Texts", "Mensajes"),
    subHeader: unlimited,
    individualUsageValue: own.texts,
    individualUsageUnits: say(" texts", " mensajes"),
    individualUsageTextSuffix: say(" sent and received", " enviados y recibidos"),
  };
  const isPhone = line.device.category === "phone";

  // A hotspot limit of 0 or none leaves that figure out, while "unlimited" counts as present.
  // Texts and talk minutes are told for phones alone.
  return {
    mobileData: figure(say("Mobile data", "Datos móviles"), "dataGb"),
    hotspot: plan.hotspotGb ? figure("Hotspot", "hotspotGb") : undefined,
    textMessages: isPhone ? texts : undefined,
    talkMinutes: isPhone ? own.talkMinutes : undefined,
    period: `${monthAndDay(call, firstDay)} – ${monthAndDay(call, lastDay)}`,
    daysLeft:
      daysLeft === 0
        ? say("Your billing cycle ends today", "Tu ciclo termina hoy")
        : say(
            `${daysLeft} ${daysLeft === 1 ? "day" : "days"} left in this billing cycle`,
            `${daysLeft === 1 ? "Queda 1 día" : `Quedan ${daysLeft} días`} en este ciclo`,
          ),
  };
}
