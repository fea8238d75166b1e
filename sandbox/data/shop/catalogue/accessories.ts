import type { Localized } from "../../../frame/language";
import type { shopPictures } from "../pictures";

export interface Accessory {
  id: string;
  name: Localized;
  cents: number;
  picture: keyof typeof shopPictures;
}

export const accessories: Accessory[] = [
  {
    id: "earbuds",
    name: { en: "Wireless earbuds", es: "Audífonos inalámbricos" },
    cents: 7900,
    picture: "earbuds",
  },
  { id: "case", name: { en: "Clear case", es: "Funda transparente" }, cents: 2900, picture: "clearCase" },
  {
    id: "charger",
    name: { en: "Fast charger, 30 W", es: "Cargador rápido de 30 W" },
    cents: 2400,
    picture: "charger",
  },
];

export interface Sim {
  id: string;
  name: Localized;
  cents: number;
}

/** For a customer's own phone. */
export const sims = {
  card: {
    id: "sim-card",
    name: { en: "SIM card by mail", es: "Tarjeta SIM por correo" },
    cents: 500,
  },
  esim: {
    id: "esim",
    name: { en: "eSIM, activated in the phone", es: "eSIM, se activa en el teléfono" },
    cents: 0,
  },
} satisfies Record<string, Sim>;
