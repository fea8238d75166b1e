import type { GuestCall } from "../../frame/routes";

interface SlimCardTexts {
  title: string;
  subtitle: string;
}

/** A card of one row that leads to a page of the site, or to the app's own screen for it. */
export function slimCard(name: string, texts: Record<"en" | "es", SlimCardTexts>, path: string) {
  const content = { contentSystem: "Tamrel", contentFriendlyName: texts.en.title, componentName: name };
  return ({ language, site }: GuestCall) => {
    const destLink = site + path;
    return {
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
    };
  };
}
