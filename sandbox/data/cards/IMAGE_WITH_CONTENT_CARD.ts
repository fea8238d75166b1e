/*
 * Builds a home card that leads to the app's walkthrough.
 */
import type { ImageWithContent } from "@quarvel/features/home/flagship";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { homePictureUrl } from "../home/pictures";

const url = "native://walkthrough";

const texts = {
  en: {
    title: "Find your way around",
    description: "See where everything is, in a few taps.",
    link: "Take the tour",
  },
  es: {
    title: "Conoce la aplicación",
    description: "Descubre dónde está todo en unos toques.",
    link: "Hacer el recorrido",
  },
};

const card: Card = (call): ImageWithContent => {
  // The button label is taken out, so that the spread below adds only the title and description.
  const { link, ...words } = texts[call.language];
  // The report uses the English title in both languages, so one card keeps one name there.
  return {
    ...words,
    imageUrl: homePictureUrl(call, "tour"),
    cta: { title: link, url },
    analytics: reportsOf("IMAGE_WITH_CONTENT_CARD", texts.en.title, url),
  };
};

export default card;
