import type { GuestCall } from "../../frame/routes";

interface SlimCardTexts {
  title: string;
  subtitle: string;
}

/** A card of one row that leads to a page of the site. */
export function slimCard(name: string, texts: Record<"en" | "es", SlimCardTexts>, destLink: string) {
  const content = { contentSystem: "Tamrel", contentFriendlyName: texts.en.title, componentName: name };
  return ({ language }: GuestCall) => ({
    ...texts[language],
    destLink,
    analytics: {
      impressionView: content,
      linkClick: {
        ...content,
        slotOrder: 1,
        linkName: texts.en.title,
        linkPosition: "Body",
        linkDestinationUrl: destLink,
      },
    },
  });
}
