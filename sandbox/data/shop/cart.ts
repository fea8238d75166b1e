import type { Localized } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { deviceModels } from "../wireless/devices";
import { plans } from "../wireless/plans";
import { type shopPictures, shopPictureUrl } from "./pictures";

export interface Product {
  id: string;
  name: Localized;
  cents: number;
  isMonthly?: boolean;
  /** The page of the site that sells it. */
  shelf: string;
  picture?: string;
}

export const INSTALLMENTS = 36;

const devices = deviceModels.map(({ id, name, priceCents }) => ({
  id,
  name: { en: name, es: name },
  cents: priceCents / INSTALLMENTS,
  isMonthly: true,
  shelf: "/buy/phones",
  picture: `/content/devices/${id}.svg`,
}));

const wirelessPlans = [plans.premium, plans.starter].map(({ id, name, monthlyCents }) => ({
  id,
  name,
  cents: monthlyCents,
  isMonthly: true,
  shelf: "/buy/plans",
}));

const pictureOf = (name: keyof typeof shopPictures) => shopPictureUrl({ site: "" }, name);

export const products: Product[] = [
  ...devices,
  ...wirelessPlans,
  {
    id: "earbuds",
    name: { en: "Wireless earbuds", es: "Audífonos inalámbricos" },
    cents: 7900,
    shelf: "/buy/accessories",
    picture: pictureOf("earbuds"),
  },
  {
    id: "case",
    name: { en: "Clear case", es: "Funda transparente" },
    cents: 2900,
    shelf: "/buy/accessories",
    picture: pictureOf("clearCase"),
  },
  {
    id: "charger",
    name: { en: "Fast charger, 30 W", es: "Cargador rápido de 30 W" },
    cents: 2400,
    shelf: "/buy/accessories",
    picture: pictureOf("charger"),
  },
  {
    id: "protection",
    name: { en: "Device protection", es: "Protección de equipo" },
    cents: 1400,
    isMonthly: true,
    shelf: "/buy/add-ons",
  },
  {
    id: "calls-abroad",
    name: { en: "International calling", es: "Llamadas internacionales" },
    cents: 1500,
    isMonthly: true,
    shelf: "/buy/add-ons",
  },
  {
    id: "sim",
    name: { en: "SIM for your own phone", es: "SIM para tu propio teléfono" },
    cents: 500,
    shelf: "/buy/byod",
    picture: pictureOf("sim"),
  },
  {
    id: "line",
    name: { en: "New line", es: "Línea nueva" },
    cents: plans.starter.monthlyCents,
    isMonthly: true,
    shelf: "/buy/add-a-line",
    picture: pictureOf("newLine"),
  },
];

/** The ids of the products in the cart, one for each piece. Guests have a cart too. */
export const cartOf = ({ state, customer }: GuestCall) =>
  state(`cart of ${customer?.userId}`, () => ({ items: [] as string[] }));
