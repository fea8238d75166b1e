import { DAY_MS } from "../../frame/clock";
import { defineAccountShare, type World } from "../../frame/world";
import type { Account } from "../customers";
import { ledgerOf } from "../ledger/ledger";
import { linesOf } from "../wireless/lines";
import { cycleOf } from "../wireless/usage";

/** The layout of the card brings this address along; the app does not know it. */
export const DATA_PACKS_PATH = "/msapi/myquarvel-native-experience/v1/data-packs";

export const dataPacks = [
  { gb: 5, price: 10 },
  { gb: 15, price: 25 },
];

const addedPacks = defineAccountShare((): { gb?: number; endsAt: number } => ({ endsAt: 0 }));

/** How much was added for this bill cycle. */
export function addedGbOf(world: World, account: Account): number | undefined {
  const { gb, endsAt } = addedPacks(world, account);
  return world.now() < endsAt ? gb : undefined;
}

/** All lines share it until the cycle ends, and the next bill holds its price. */
export function addPack(world: World, account: Account, { gb, price }: (typeof dataPacks)[number]) {
  // Sent again after its answer was lost.
  if (addedGbOf(world, account)) return;
  const endsAt = Date.parse(cycleOf(world, account).lastDay) + DAY_MS;
  Object.assign(addedPacks(world, account), { gb, endsAt });
  for (const line of linesOf(world, account)) {
    const { plan } = line;
    if (!plan.isShared || plan.dataGb === "unlimited") continue;
    line.plan = { ...plan, dataGb: plan.dataGb + gb };
    line.coming.push({ at: endsAt, change: { plan } });
  }
  const name = { en: `Data pack, ${gb} GB`, es: `Paquete de datos, ${gb} GB` };
  ledgerOf(world, account).unbilled.push({ group: "oneTime", name, cents: price * 100 });
}
