import type { GuestCall } from "../../frame/routes";

interface SlimCardTexts {
  title: string;
  subtitle: string;
}

/** A card of one row. It leads to a place in the app, or to a page of the site by its path. */
export function slimCard(name: string, texts: Record<"en" | "es", SlimCardTexts>, to: string) {
  const content = { contentSystem: "Tamrel", contentFriendlyName: texts.en.title, componentName: name };
  return ({ language, site }: GuestCall) => {
    const destLink = to.startsWith("/") ? site + to : to;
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
