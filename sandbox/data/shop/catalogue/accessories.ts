/*
 * Lists the accessories on sale and the SIMs for phones that customers bring, as plain data that
 * `accessoryItem` and `simItem` turn into purchases paid once, with nothing monthly.
 */
import type { Localized } from "../../../frame/language";
import type { shopPictures } from "../pictures";

export interface Accessory {
  id: string;
  name: Localized;
  /**
   * The price that `accessoryItem` charges: 7900 for the earbuds, which is $79.00, and not their
   * `listCents`.
   */
  cents: number;
  /** Without a phone beside it. */
  listCents: number;
  category: "Cases" | "Chargers" | "Next-bestselling-SKU";
  /**
   * A key of `shopPictures`, so a misspelt one does not compile.
   */
  picture: keyof typeof shopPictures;
}

export const accessories: Accessory[] = [
  {
    id: "earbuds",
    name: { en: "Wireless earbuds", es: "Audífonos inalámbricos" },
    cents: 7900,
    listCents: 9800,
    category: "Next-bestselling-SKU",
    picture: "earbuds",
  },
  {
    id: "case",
    name: { en: "Clear case", es: "Funda transparente" },
    cents: 2900,
    listCents: 3600,
    category: "Cases",
    picture: "clearCase",
  },
  {
    id: "charger",
    name: { en: "Fast charger, 30 W", es: "Cargador rápido de 30 W" },
    cents: 2400,
    listCents: 3000,
    category: "Chargers",
    picture: "charger",
  },
];

export interface Sim {
  /**
   * `isSent` compares it with the id of `sims.esim`: a card has to be brought, an eSIM does not.
   */
  id: string;
  name: Localized;
  cents: number;
}

/** Both kinds are one product. */
export const SIM_SKU = "universal-sim";

/** For a customer's own phone. */
export const sims = {
  card: {
    id: "sim-card",
    name: { en: "SIM card by mail", es: "Tarjeta SIM por correo" },
    cents: 0,
  },
  esim: {
    id: "esim",
    name: { en: "eSIM, activated in the phone", es: "eSIM, se activa en el teléfono" },
    cents: 0,
  },
} satisfies Record<string, Sim>;
