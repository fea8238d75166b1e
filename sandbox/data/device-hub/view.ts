import type { HubLink, LineHeaderData } from "@quarvel/features/wireless/hub-parts";
import { askedLine, ownAccount } from "../../frame/guards";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { dayText } from "../bills/words";
import { linkClick } from "../services/reports";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { lineOf, lineState, type WirelessLine } from "../wireless/lines";

/** The line that a card of the device hub is about, and the words to tell of it. */
export function viewOf(call: Call) {
  const line = lineOf(call, askedLine(call).ctn);
  const say = speaking(call);
  return {
    line,
    account: ownAccount(call.customer, line.ban),
    state: lineState(call, line),
    say,
    date: (day: string) => dayText(day, call.language, { month: "short", day: "numeric", year: "numeric" }),
    /** Reported under its English title. */
    link: (en: string, es: string, url: string): HubLink => ({
      title: say(en, es),
      url,
      requiresAuth: url.startsWith("/acctmgmt"),
      adb_reporting: linkClick(en, url),
    }),
  };
}

export const shownNumber = ({ ctn }: WirelessLine) => ctn.replace(/(\d{3})(\d{3})/, "($1) $2-");

/** As text, since the app prints it as it comes: "35.10". */
export const amountOf = (cents: number) => (Math.abs(cents) / 100).toFixed(2);

export const perMonth = (call: Call, cents: number) => ({
  currency: "$",
  monthlyAmount: amountOf(cents),
  monthlyAmountText: speaking(call)("/mo.", "/mes"),
});

export const lineHeaderOf = (call: Call, line: WirelessLine) =>
  ({
    subscriberName: line.name,
    deviceName: line.device.name,
    subscriberNumber: shownNumber(line),
    imageUrl: devicePictureUrl(call, line.device),
  }) satisfies LineHeaderData;
