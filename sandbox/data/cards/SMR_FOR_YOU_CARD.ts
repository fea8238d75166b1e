/*
 * Recommends offers that suit what the customer already has. The offers are filtered by need first
 * and numbered afterwards, then each is turned into texts, links and reports.
 */
import type { Recommendation } from "@quarvel/features/home/classic";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { allLinesOf } from "../wireless/lines";

/**
 * Each text list is read by position: title, message, legal text, button label. Both languages
 * must keep this order. An offer without `needs` suits everyone.
 */
const OFFERS = [
  {
    needs: "line",
    url: "/wireless/add-ons/travel-pass",
    en: [
      "Going abroad?",
      "Talk, text and use data as you do at home.",
      "$12 a day, only on days you use it.",
      "Add Travel Pass",
    ],
    es: [
      "¿Viajas al extranjero?",
      "Habla, escribe y navega como en casa.",
      "$12 al día, solo si lo usas.",
      "Agregar Pase de Viaje",
    ],
  },
  {
    needs: "home",
    url: "/internet/whole-home-wifi",
    en: [
      "Wi-Fi in every room",
      "Extenders reach the corners that your gateway can't.",
      "Cancel any time.",
      "See extenders",
    ],
    es: [
      "Wi-Fi en cada habitación",
      "Los extensores llegan donde tu puerta de enlace no llega.",
      "Cancela cuando quieras.",
      "Ver extensores",
    ],
  },
  {
    url: "/deals/refer",
    en: [
      "Bring a friend",
      "You both get a $50 reward card when they join.",
      "Up to five rewards a year.",
      "Refer a friend",
    ],
    es: [
      "Invita a un amigo",
      "Ambos reciben una tarjeta de $50 cuando se una.",
      "Hasta cinco premios al año.",
      "Invitar a un amigo",
    ],
  },
];

const card: Card = (call) => {
  // The keys must equal the values of `needs`, since an unknown need counts as not met. A customer
  // with internet but no lines gets the Wi-Fi and the referral offers.
  const has: Record<string, boolean> = {
    line: allLinesOf(call).length > 0,
    home: call.customer.accounts.some(({ internet }) => internet),
  };
  const offers = OFFERS.filter(({ needs }) => !needs || has[needs]);
  const smartRecommendations = offers.map((offer, index): Recommendation => {
    const [title, message, legalText, label] = offer[call.language];
    // Positions count from 1 after filtering, so those two offers report 1 and 2. The English
    // title names the offer in both languages.
    const { impressionView, linkClick } = reportsOf("For You Card", offer.en[0] ?? "", offer.url, index + 1);
    const action = { url: call.site + offer.url, analyticsLinkClick: linkClick };
    return {
      title,
      recommendationMessage: `<p>${message}</p>`,
      legalText,
      cardCTA: action,
      smartRecommendationCTA: { ...action, title: label },
      analyticsImpression: impressionView,
    };
  });
  return { smartRecommendations };
};

export default card;
