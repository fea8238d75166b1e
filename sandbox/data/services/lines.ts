import type { Localized } from "../../frame/language";
import type { World } from "../../frame/world";
import { type LineState, linesOf } from "../wireless/lines";

/** The lines that the app manages: a prepaid one is managed on the site. */
export const postpaidLinesOf = (world: World) =>
  world.customer.accounts
    .filter(({ type }) => type !== "prepaid")
    .flatMap((account) => linesOf(world, account));

export const LINE_STATES: Record<Exclude<LineState, "active">, Localized> = {
  notActivated: { en: "Not active yet", es: "Aún sin activar" },
  suspendedByChoice: { en: "Suspended", es: "Suspendida" },
  suspendedUnpaid: { en: "Suspended", es: "Suspendida" },
};
