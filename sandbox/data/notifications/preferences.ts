/*
 * Keeps which notifications a customer has switched off on each device, next to the list of
 * categories that can be switched. The state is a map in the world's share, from device token to a
 * set of account and category pairs. preferencesOn opens a device's set and hands out functions
 * that read and change that very set, and moveDevice carries it over to a new token.
 */
import type { Language } from "../../frame/language";
import { defineShare, type World } from "../../frame/world";
import type { Account } from "../customers";

export interface Category {
  /**
   * Part of the stored key, so a renamed id would turn switched-off choices back on.
   */
  id: string;
  /** What the mobile site calls it. */
  norvoId: string;
  linkName: string;
  words: Record<Language, { title: string; subtitle: string }>;
}

export const categories: Category[] = [
  {
    id: "accountUpdates",
    norvoId: "ACCOUNT",
    linkName: "AccountUpdates",
    words: {
      en: { title: "Account updates", subtitle: "Bills, payments and orders" },
      es: { title: "Novedades de la cuenta", subtitle: "Facturas, pagos y pedidos" },
    },
  },
  {
    id: "dealsAndMore",
    norvoId: "OFFERS",
    linkName: "Offers",
    words: {
      en: { title: "Offers", subtitle: "Deals and tips picked for you" },
      es: { title: "Ofertas", subtitle: "Promociones y consejos para ti" },
    },
  },
  {
    id: "upgradeOptions",
    norvoId: "UPGRADE",
    linkName: "UpgradeOptions",
    words: {
      en: { title: "Upgrade options", subtitle: "When you can get something newer" },
      es: { title: "Opciones de mejora", subtitle: "Cuando puedas obtener algo más nuevo" },
    },
  },
  {
    id: "network",
    norvoId: "NETWORK",
    linkName: "Network",
    words: {
      en: { title: "Network", subtitle: "Outages and work in your area" },
      es: { title: "Red", subtitle: "Interrupciones y obras en tu zona" },
    },
  },
];

/** By device token, what the customer has switched off there. All else is on. */
const devicesOf = defineShare(() => new Map<string, Set<string>>());

/**
 * True once preferencesOn has run for the token, even if nothing was ever switched off.
 */
export const isKnownDevice = (world: World, deviceToken: string) => devicesOf(world).has(deviceToken);

/** One device's preferences: the one state behind both services. */
export function preferencesOn(world: World, deviceToken: string) {
  const switchedOff = devicesOf(world).get(deviceToken) ?? new Set<string>();
  // Stores the set even when it is new and empty. Without this, set would change an object that
  // nobody finds again, and isKnownDevice would stay false.
  devicesOf(world).set(deviceToken, switchedOff);
  return {
    accounts: world.customer.accounts.filter(({ status }) => status !== "cancelled"),
    // A pair is stored as "ban id", such as "1001 network", so the same category can be off for
    // one account and on for another.
    isOn: ({ ban }: Account, { id }: Category) => !switchedOff.has(`${ban} ${id}`),
    set({ ban }: Account, { id }: Category, isOn: boolean) {
      if (isOn) switchedOff.delete(`${ban} ${id}`);
      else switchedOff.add(`${ban} ${id}`);
    },
  };
}

export function moveDevice(world: World, oldToken: string, newToken: string) {
  const devices = devicesOf(world);
  const switchedOff = devices.get(oldToken);
  // Deleting comes before setting, so a move to the same token keeps its choices. An unknown old
  // token leaves the new one untouched; a known one replaces whatever the new token had.
  devices.delete(oldToken);
  if (switchedOff) devices.set(newToken, switchedOff);
}
