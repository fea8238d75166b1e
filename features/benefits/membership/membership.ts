/*
 * Defines the two programmes and works out from a customer's accounts which one applies. Each
 * account is matched by itself, and the first match decides.
 */
import { sameWord } from "@quarvel/core/utils/pure";

/**
 * The value and the type share one name, so a single import gives both.
 */
export const KindrelSubscriptionType = { KINDREL: "kindrel", APPRECIATION: "appreciation" } as const;
export type KindrelSubscriptionType = (typeof KindrelSubscriptionType)[keyof typeof KindrelSubscriptionType];

/** Why an Appreciation member is one. */
export const KindrelAppreciationType = {
  GENERIC: "generic",
  TEACHER: "teacher",
  HEALTHCARE: "healthcare",
  MILITARY: "military",
} as const;
export type KindrelAppreciationType = (typeof KindrelAppreciationType)[keyof typeof KindrelAppreciationType];

/** One membership. */
export interface FanDetail {
  fanId: string;
  title: string;
  programText?: string;
  kindrelSubscriptionType?: KindrelSubscriptionType;
  associatedBans?: string[];
}

type Account = { kindrelType?: string } | undefined;

/**
 * Undefined for a missing account or an unknown word such as "gold", which is what lets
 * getSubscriptionType skip it.
 */
export const membershipOf = (account: Account) => sameWord(KindrelSubscriptionType, account?.kindrelType);

/** The first member account decides: neither programme goes before the other. */
export const getSubscriptionType = (accounts: Account[] = []) => accounts.map(membershipOf).find(Boolean);

/**
 * Anything but Appreciation, a missing type included, gets the Kindrel icon.
 */
export const programmeIconName = (type?: KindrelSubscriptionType) =>
  type === KindrelSubscriptionType.APPRECIATION ? "SavingsAppreciation" : "SavingsKindrel";
