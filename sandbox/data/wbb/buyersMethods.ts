import { defineShare, type World } from "../../frame/world";
import { ledgerOf } from "../ledger/ledger";
import type { StoredMethod } from "../ledger/types";

/** Kept for the buyer until an order makes the account that they belong to. */
const keptMethodsOf = defineShare((): StoredMethod[] => []);

/** What a customer can pay for Velora with: the methods of the account that it is billed to already, if there is one. */
export function buyersMethodsOf(world: World): StoredMethod[] {
  const account = world.customer.accounts.find(
    ({ internet, status }) => internet?.kind === "fixedWireless" && status !== "cancelled",
  );
  return account ? ledgerOf(world, account).methods : keptMethodsOf(world);
}
