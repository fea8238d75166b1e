import type { Language } from "../../frame/language";
import type { Call } from "../../frame/routes";

/**
 * "Friday 6:30 PM", in the time zone of the customer's phone. In Spanish it ends with a point: "viernes 6:30 p.m."
 * No line ends between the time and its half of the day.
 */
export const momentOf = (call: Call, moment: number, language: Language = call.language): string =>
  new Date(moment)
    .toLocaleString(`${language}-US`, {
      weekday: "long",
      hour: "numeric",
      minute: "2-digit",
      timeZone: call.headers["native-tz"],
    })
    .replace(/ (?=[ap]\.?\s?m)/i, "\u00a0");
