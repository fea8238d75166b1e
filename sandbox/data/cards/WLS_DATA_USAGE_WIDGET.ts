/*
 * Shows what one line has used in the current billing cycle and how many days are left. The usage
 * comes from cycleUsage and the limits from the line's plan; dataBubble joins the two for mobile
 * data and hotspot, while texts are a plain count. There is no card if the line can't be found or
 * isn't activated yet.
 */
import type { UsageBubble, WirelessUsageData } from "@quarvel/features/home/usage-bubbles";
import { ownAccount } from "../../frame/guards";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { allLinesOf, lineState } from "../wireless/lines";
import { cycleOf, cycleUsage } from "../wireless/usage";

const texts = {
  en: {
    header: (name: string) => `${name}’s usage`,
    daysLeft: (days: number) =>
      days === 0
        ? "Your billing cycle ends today"
        : `${days} ${days === 1 ? "day" : "days"} left in this billing cycle`,
    data: "Mobile data",
    texts: "Texts",
    hotspot: "Hotspot",
    unlimited: "Unlimited in your plan",
    of: (gb: number) => `of ${gb} GB in your plan`,
    link: "See usage details",
  },
  es: {
    header: (name: string) => `Uso de ${name}`,
    // In Spanish the verb changes with the number as well: "Queda 1 día", but "Quedan 5 días".
    daysLeft: (days: number) =>
      days === 0
        ? "Tu ciclo termina hoy"
        : `${days === 1 ? "Queda 1 día" : `Quedan ${days} días`} en este ciclo`,
    data: "Datos móviles",
    texts: "Mensajes",
    hotspot: "Hotspot",
    unlimited: "Sin límite en tu plan",
    of: (gb: number) => `de ${gb} GB en tu plan`,
    link: "Ver detalles de uso",
  },
};

/** Of the customer's own line. */
const card: Card = (call) => {
  const line = allLinesOf(call).find(({ ctn }) => ctn === call.customer.ctn);
  // A suspended line passes this check and still shows its usage.
  if (!line || lineState(call, line) === "notActivated") return undefined;
  const text = texts[call.language];
  const used = cycleUsage(call, line);
  // Usage is rounded to one decimal and the limit is shown as it is: 3.24 of 50 reads "3.2" with
  // "of 50 GB in your plan".
  const dataBubble = (
    kind: UsageBubble["kind"],
    label: string,
    gb: number,
    limit: number | "unlimited",
  ): UsageBubble => ({
    kind,
    label,
    value: gb.toFixed(1),
    unit: "GB",
    detail: limit === "unlimited" ? text.unlimited : text.of(limit),
  });
  // The English link text names the report in both languages. The click goes with the link below,
  // the impression with the card.
  const { impressionView, linkClick } = reportsOf(
    "WLS_DATA_USAGE_WIDGET",
    texts.en.link,
    "/myquarvelapp/virtual/devicedetails",
  );

  // The hotspot bubble is left out when the plan's hotspotGb is 0 or absent.
  const data: WirelessUsageData = {
    header: text.header(line.name),
    subHeader: text.daysLeft(cycleOf(call, ownAccount(call.customer, line.ban)).daysLeft),
    bubbles: [
      dataBubble("mobileData", text.data, used.dataGb, line.plan.dataGb),
      { kind: "textMessages", label: text.texts, value: String(used.texts), detail: text.unlimited },
      ...(line.plan.hotspotGb
        ? [dataBubble("hotspot", text.hotspot, used.hotspotGb, line.plan.hotspotGb)]
        : []),
    ],
    link: {
      label: text.link,
      cta: { nativeFlowId: "wirelessDeviceDetails", accountNumber: line.ban, lineNumber: line.ctn },
      linkClick,
    },
  };
  return { data, analytics: { impressionView } };
};

export default card;
