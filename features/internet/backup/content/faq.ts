import type { FaqItem } from "./content";

/** The questions that concern this platform. */
export const transformFaqItemsToAccordionData = (items: FaqItem[], platform: string) =>
  items
    .filter(({ faqType = "" }) => ["both", platform].includes(faqType.toLowerCase()))
    .map(({ question = "", answer = "" }) => ({
      header: question,
      descriptiveText: answer,
      hasTopDivider: false,
      hasBottomDivider: true,
    }));
