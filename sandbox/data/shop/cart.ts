import type { Localized } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { deviceModels } from "../wireless/devices";
import { plans } from "../wireless/plans";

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

const product = (shelf: string, id: string, en: string, es: string, cents: number, isMonthly = false) => ({
  id,
  name: { en, es },
  cents,
  isMonthly,
  shelf,
});

export const products: Product[] = [
  ...devices,
  ...wirelessPlans,
  product("/buy/accessories", "earbuds", "Wireless earbuds", "Audífonos inalámbricos", 7900),
  product("/buy/accessories", "case", "Clear case", "Funda transparente", 2900),
  product("/buy/accessories", "charger", "Fast charger, 30 W", "Cargador rápido de 30 W", 2400),
  product("/buy/add-ons", "protection", "Device protection", "Protección de equipo", 1400, true),
  product("/buy/add-ons", "calls-abroad", "International calling", "Llamadas internacionales", 1500, true),
  product("/buy/byod", "sim", "SIM for your own phone", "SIM para tu propio teléfono", 500),
  product("/buy/add-a-line", "line", "New line", "Línea nueva", plans.starter.monthlyCents, true),
];

/** The ids of the products in the cart, one for each piece. Guests have a cart too. */
export const cartOf = ({ state, customer }: GuestCall) =>
  state(`cart of ${customer?.userId}`, () => ({ items: [] as string[] }));
