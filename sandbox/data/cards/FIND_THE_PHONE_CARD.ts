/*
 * Sends a headline and a list of words in the call's language, and tells whether a customer is
 * signed in.
 */
import type { FindThePhoneData } from "@quarvel/features/shop/lander";
import { forGuests } from "../../frame/routes";

/**
 * Both texts hold the same `[[xyz]]` marker; keep it when the wording changes.
 */
const WORDS = {
  en: { text: "Find the [[xyz]] you will love", inventoryHeroes: ["phone", "add-on", "accessory"] },
  es: { text: "Elige el [[xyz]] que va contigo", inventoryHeroes: ["teléfono", "plan", "accesorio"] },
};

export default forGuests(
  ({ language, customer }): FindThePhoneData => ({ ...WORDS[language], isAuthenticated: !!customer }),
);
