import type { TemplateClick } from "@quarvel/features/account-overview/analytics";
import type { Language } from "../../frame/language";

/** "Jul 16", of a day like "2027-07-16" or of a moment. */
export const monthAndDay = ({ language }: { language: Language }, day: string | number) =>
  new Date(day).toLocaleDateString(`${language}-US`, { month: "short", day: "numeric", timeZone: "UTC" });

/** What is reported of a tap on a template card; `linkName` is its English title. */
export const clickOf = (linkName: string, linkDestinationUrl: string): TemplateClick => ({
  "&&products": `;impression;;;event353=1;eVar243=~[[templateIndex]]~~~1~Tamrel~true~${linkName}~~`,
  linkName,
  linkPosition: "Body",
  linkDestinationUrl,
});
