import type { TemplateClick } from "@quarvel/features/account-overview/analytics";
import type { DestLink } from "@quarvel/features/account-overview/links";
import { dayOfMoment } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { dayText } from "../bills/words";

/** "Jul 16", of a day like "2027-07-16" or of a moment. */
export const monthAndDay = (call: Pick<Call, "language" | "headers">, day: string | number) =>
  dayText(typeof day === "string" ? day : dayOfMoment(call, day), call.language);

/** What is reported of a tap on a template card; `linkName` is its English title. */
export const clickOf = (linkName: string, linkDestinationUrl: string): TemplateClick => ({
  "&&products": `;impression;;;event353=1;eVar243=~[[templateIndex]]~~~1~Tamrel~true~${linkName}~~`,
  linkName,
  linkPosition: "Body",
  linkDestinationUrl,
});

/** A page that the app may have a screen for: of all links of these cards only a redirect is routed to it. */
export const redirectTo = (address: string): DestLink => ({
  action_type: "UrlRedirect",
  qparams: `url=${encodeURIComponent(address)}`,
});
