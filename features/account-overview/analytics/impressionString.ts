import { type Impression, parseAdobeProductString } from "@quarvel/core/analytics";
import { createClickImpressionWithUpdatedCardIndex } from "./AoTemplateCardAnalytics";

/** Some cards bring their impression in the reporting vendor's products syntax, without their place on the page. */
export function readImpressionString(products = "", cardIndex: number | string = 0): Impression | undefined {
  const parsed = parseAdobeProductString(createClickImpressionWithUpdatedCardIndex(products, cardIndex));
  return parsed && { ...parsed.evtDetails, optionalData: parsed.optionalData };
}
