/*
 * Advertises bringing a phone along: slimCard gets the card's name, its texts in both languages
 * and the link.
 */
import { slimCard } from "../home/slimCard";

export default slimCard(
  "ADD_WIRELESS_CARD",
  {
    en: { title: "Bring your phone along", subtitle: "Save $20 a month with internet and wireless" },
    es: { title: "Trae también tu teléfono", subtitle: "Ahorra $20 al mes con internet y móvil" },
  },
  "/wireless/bring-your-own-device",
);
