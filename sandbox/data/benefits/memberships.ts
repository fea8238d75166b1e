/*
 * Works out which membership programmes a customer takes part in, by grouping the accounts under
 * the programme that each one names, and finds the one for a given account.
 */
import type { BenefitsVerificationStatus } from "@quarvel/features/benefits/hub";
import { defineShare, type World } from "../../frame/world";
import type { Account } from "../customers";

export interface Membership {
  fanId: string;
  programme: NonNullable<Account["membership"]>;
  accounts: Account[];
  status: BenefitsVerificationStatus;
}

const SEEDS = [
  { programme: "kindrel", fanId: "04418827", status: "success" },
  { programme: "appreciation", fanId: "07730152", status: "docUpload" },
] as const;

/**
 * Programmes without an account are dropped, so a listed membership covers at least one.
 */
export const membershipsOf = defineShare(({ customer }): Membership[] =>
  SEEDS.map((seed) => ({
    ...seed,
    accounts: customer.accounts.filter(({ membership }) => membership === seed.programme),
  })).filter(({ accounts }) => accounts.length > 0),
);

/** The one that covers the account, else the customer's first. */
export function membershipOf(world: World, ban?: string): Membership | undefined {
  // Without a ban the first in the order of SEEDS is taken, and an empty list gives undefined.
  const all = membershipsOf(world);
  return all.find(({ accounts }) => accounts.some((account) => account.ban === ban)) ?? all[0];
}
