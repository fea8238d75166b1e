import type { Language } from "../../frame/language";
import type { Call } from "../../frame/routes";

/** "Friday 6:30 PM", in the time zone of the customer's phone. In Spanish it ends with a point: "viernes 6:30 p.m." */
export const momentOf = (call: Call, moment: number, language: Language = call.language): string =>
  new Date(moment).toLocaleString(`${language}-US`, {
    weekday: "long",
    hour: "numeric",
    minute: "2-digit",
    timeZone: call.headers["native-tz"],
  });
