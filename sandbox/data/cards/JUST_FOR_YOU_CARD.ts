/*
 * Picks the offers that suit the customer and puts the plan of their primary line after them. Each
 * offer in the table carries its own test, link and words, and the card turns those that pass into
 * numbered slots. The tests look at the customer's accounts together, not just at the one the call
 * is about.
 */
import { NativeUrl } from "@quarvel/core/types";
import type { Offer } from "@quarvel/features/home/flagship";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import type { Customer } from "../customers";
import { reportsOf } from "../home/cardLink";
import { homePictureUrl } from "../home/pictures";
import { postpaidLinesOf } from "../services/lines";
import { internetPlans } from "../shop/catalogue/internet";
import { hasUpgrades } from "../upgrade/eligibility";

/**
 * One line on one account is enough, whatever its state.
 */
const hasLines = ({ accounts }: Customer) => accounts.some(({ lines }) => lines.length > 0);
const hasInternet = ({ accounts }: Customer) => accounts.some(({ internet }) => internet);

/**
 * Cents to dollars, so 5500 would read as 55. Coming from the catalogue, the price in the fiber
 * offer follows the plan's.
 */
const FIBER_FROM = internetPlans.fiber300.monthlyCents / 100;

/**
 * The order here is the order on screen. The id also selects the picture and forms the legal path,
 * as in offers/travel, so renaming one affects both.
 */
const OFFERS = [
  {
    id: "trade-in",
    // Both conditions must hold for the same account: upgrades on one and lines on another don't
    // add up to this offer.
    isFor: ({ accounts }: Customer) => accounts.some((each) => hasUpgrades(each) && each.lines.length > 0),
    url: NativeUrl.UPGRADE_DEVICE,
    en: {
      eyebrow: "Trade in and save",
      title: "Up to $800 off Lumo 12",
      description: "It depends on your phone's model and condition.",
      button: "Value my phone",
      shortLegal: "In bill credits over 36 months, on an unlimited plan.",
    },
    es: {
      eyebrow: "Canjea y ahorra",
      title: "Hasta $800 menos en Lumo 12",
      description: "Depende del modelo y del estado de tu teléfono.",
      button: "Valorar mi teléfono",
      shortLegal: "En créditos durante 36 meses, con un plan ilimitado.",
    },
  },
  {
    id: "add-wireless",
    // The exact opposite of the test for travel, so a customer sees one of the two and never both.
    isFor: (customer: Customer) => !hasLines(customer),
    url: NativeUrl.BYOD,
    en: {
      eyebrow: "Better together",
      title: "Bring your phone along",
      description: "Keep your phone and your number.",
      button: "Check my phone",
      shortLegal: "It has to be unlocked &amp; work on our network.",
    },
    es: {
      eyebrow: "Mejor juntos",
      title: "Trae también tu teléfono",
      description: "Conserva tu teléfono y tu número.",
      button: "Revisar mi teléfono",
      shortLegal: "Debe estar desbloqueado y funcionar en nuestra red.",
    },
  },
  {
    id: "whole-home",
    isFor: hasInternet,
    url: "/internet/whole-home-wifi",
    en: {
      eyebrow: "Whole-home Wi-Fi",
      title: "Strong in every room",
      description: "Extenders, and care for them.",
      button: "See how it works",
      shortLegal: "Coverage depends on the size and walls of your home.",
    },
    es: {
      eyebrow: "Wi-Fi en todo el hogar",
      title: "Señal fuerte en cada cuarto",
      description: "Extensores y su mantenimiento.",
      button: "Ver cómo funciona",
      shortLegal: "La cobertura depende del tamaño y las paredes de tu hogar.",
    },
  },
  {
    id: "fiber",
    // Pairs with whole-home in the same way. With these two pairs a customer has at least two
    // offers, and three if trade-in applies.
    isFor: (customer: Customer) => !hasInternet(customer),
    url: NativeUrl.FIBER,
    en: {
      eyebrow: "Quarvel Fiber",
      title: `Fiber at home from $${FIBER_FROM}`,
      description: "As fast up as down, with the gateway included.",
      button: "Check my address",
      shortLegal: "A month, with AutoPay. Not available everywhere.",
    },
    es: {
      eyebrow: "Quarvel Fiber",
      title: `Fibra en casa desde $${FIBER_FROM}`,
      description: "Igual de rápida al subir y al bajar, con puerta de enlace incluida.",
      button: "Revisar mi dirección",
      shortLegal: "Al mes, con AutoPay. No disponible en todas las áreas.",
    },
  },
  {
    id: "travel",
    isFor: hasLines,
    url: "/wireless/travel-pass",
    en: {
      eyebrow: "Travel Pass",
      title: "Take your plan abroad",
      description: "$12 a day, and only on days when you use it.",
      button: "See how it works",
      shortLegal: "For each line. Speeds vary by country.",
    },
    es: {
      eyebrow: "Travel Pass",
      title: "Lleva tu plan al extranjero",
      description: "$12 al día, solo los días en que lo uses.",
      button: "Ver cómo funciona",
      shortLegal: "Por línea. La velocidad varía según el país.",
    },
  },
] as const;

/**
 * There is no legal text here, and ownPlan sets no legalPath either.
 */
const PLAN_WORDS = {
  en: {
    eyebrow: "Your plan",
    title: "Know what you pay for",
    description: "What your line includes, and what it costs each month.",
    button: "See my plan",
  },
  es: {
    eyebrow: "Tu plan",
    title: "Conoce lo que pagas",
    description: "Lo que incluye tu línea y lo que cuesta cada mes.",
    button: "Ver mi plan",
  },
};

/**
 * Gives a list of one or none, so the card can spread it without a test. The caller passes the
 * slot, because it depends on how many offers came before.
 */
function ownPlan(call: Call, slotOrder: number): Offer[] {
  // Without a primary postpaid line there is no plan to show.
  const line = postpaidLinesOf(call).find(({ isPrimary }) => isPrimary);
  if (!line) return [];
  const { button, ...words } = PLAN_WORDS[call.language];
  const url = NativeUrl.DEVICE_PLAN_OVERVIEW_PAGE;
  // The page parameters open the overview on this very line. The report keeps the English title in
  // both languages.
  return [
    {
      ...words,
      imageUrl: homePictureUrl(call, "plan"),
      cta: { title: button, url, pageParams: { accountNumber: line.ban, lineNumber: line.ctn } },
      analytics: reportsOf("JUST_FOR_YOU_CARD", PLAN_WORDS.en.title, url, slotOrder),
    },
  ];
}

const card: Card = (call) => {
  // Filtering comes before numbering, so the slots have no gaps. A customer with internet and
  // lines but no upgrades gets whole-home in slot 1 and travel in slot 2, and the plan then takes
  // slot 3.
  const offers = OFFERS.filter(({ isFor }) => isFor(call.customer)).map((offer, index): Offer => {
    const { button, ...words } = offer[call.language];
    return {
      ...words,
      imageUrl: homePictureUrl(call, offer.id),
      legalPath: `offers/${offer.id}`,
      cta: { title: button, url: offer.url },
      analytics: reportsOf("JUST_FOR_YOU_CARD", offer.en.title, offer.url, index + 1),
    };
  });
  return { offers: [...offers, ...ownPlan(call, offers.length + 1)] };
};

export default card;
