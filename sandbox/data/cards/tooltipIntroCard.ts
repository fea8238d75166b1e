/*
 * Invites the customer to a tour of the home page until they dismiss the card. The title and
 * subtitle appear on the card itself, and the steps become the popups of the flow that it opens.
 */
import type { ForYouIntro } from "@quarvel/features/home/dynamic";
import type { Card } from "../../frame/pages";
import { dismissedCardsOf } from "../dynamic-home/forYou";
import { reportsOf } from "../home/cardLink";

const texts = {
  en: {
    title: "Take a quick tour",
    subtitle: "See what’s new here.",
    steps: [
      ["Your new home", "Your bill, your usage and your network are now on one page."],
      ["Picked for you", "Updates and offers show up here. Swipe a card left when you’re done with it."],
      ["Always at hand", "Your profile and the app’s tools stay at the top while you scroll."],
      ["Get around", "Your services, the shop and more are one tap away."],
    ],
  },
  es: {
    title: "Haz un recorrido rápido",
    subtitle: "Descubre las novedades de tu inicio.",
    steps: [
      ["Tu nuevo inicio", "Tu factura, tu uso y tu red están ahora en una sola página."],
      [
        "Elegido para ti",
        "Aquí verás novedades y ofertas. Desliza una tarjeta a la izquierda para quitarla.",
      ],
      ["Siempre a mano", "Tu perfil y las herramientas de la app se quedan arriba al desplazarte."],
      ["Muévete por la app", "Tus servicios, la tienda y más están a un toque."],
    ],
  },
};

const card: Card = (call): ForYouIntro | undefined => {
  // Taking the steps out leaves only title and subtitle in words, which is spread into the card
  // below.
  const { steps, ...words } = texts[call.language];
  // The key contains the texts in the caller's language, so rewording them or switching language
  // brings a dismissed card back. It must be put together exactly as the entries in
  // dismissedCardsOf are.
  if (dismissedCardsOf(call).has(`tooltipIntroCard ${words.title} ${words.subtitle}`)) return undefined;
  return {
    ...words,
    iconName: "Ai",
    infoToOpenNativeFlow: {
      popupsAfterMerge: steps.map(([title, description]) => ({ location: "HomePage", title, description })),
    },
    delaysConfig: { beforeShowToDeleteInMs: 600, afterClickOnDeleteInMs: 1200 },
    analytics: reportsOf("tooltipIntroCard", texts.en.title, "/myquarvelapp/virtual/home"),
  };
};

export default card;
