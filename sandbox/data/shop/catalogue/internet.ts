import type { Localized } from "../../../frame/language";
import type { Account } from "../../customers";

/** A plan for home internet. Its price holds the gateway and taxes. */
export interface InternetPlan {
  id: string;
  kind: "fiber" | "fixedWireless" | "dsl";
  name: string;
  downloadMbps: number;
  uploadMbps: number;
  monthlyCents: number;
  /** What it costs without the usual discounts. */
  listCents?: number;
}

export const internetPlans = {
  fiber300: {
    id: "fiber-300",
    kind: "fiber",
    name: "Fiber 300",
    downloadMbps: 300,
    uploadMbps: 300,
    monthlyCents: 5_500,
  },
  fiber500: {
    id: "fiber-500",
    kind: "fiber",
    name: "Fiber 500",
    downloadMbps: 500,
    uploadMbps: 500,
    monthlyCents: 6_500,
  },
  fiber1000: {
    id: "fiber-1000",
    kind: "fiber",
    name: "Fiber 1000",
    downloadMbps: 1000,
    uploadMbps: 1000,
    monthlyCents: 8_000,
  },
  velora: {
    id: "velora",
    kind: "fixedWireless",
    name: "Velora",
    downloadMbps: 300,
    uploadMbps: 30,
    monthlyCents: 5_000,
    listCents: 6_000,
  },
  /** No longer sold. */
  dsl: {
    id: "internet-25",
    kind: "dsl",
    name: "Internet 25",
    downloadMbps: 25,
    uploadMbps: 3,
    monthlyCents: 5_500,
  },
} satisfies Record<string, InternetPlan>;

export interface InternetExtra {
  id: string;
  name: Localized;
  monthlyCents: number;
  /** The plans and other extras that bring it at no cost. */
  includedIn?: string[];
}

const LUMARO_PRO = "lumaro-pro";

export const internetExtras = {
  lumaroPro: {
    id: LUMARO_PRO,
    name: { en: "Lumaro Pro whole-home Wi-Fi", es: "Lumaro Pro, Wi-Fi en toda la casa" },
    monthlyCents: 1_000,
    includedIn: [internetPlans.fiber1000.id],
  },
  extender: {
    id: "extender",
    name: { en: "Wi-Fi extender", es: "Extensor de Wi-Fi" },
    monthlyCents: 500,
    includedIn: [internetPlans.fiber1000.id, LUMARO_PRO],
  },
  techProtection: {
    id: "home-tech-protection",
    name: { en: "Home tech protection", es: "Protección de equipos del hogar" },
    monthlyCents: 2_500,
  },
  veloraBooster: {
    id: "velora-booster",
    name: { en: "Velora booster", es: "Amplificador Velora" },
    monthlyCents: 1_000,
  },
} satisfies Record<string, InternetExtra>;

type Internet = NonNullable<Account["internet"]>;

const USUAL_PLANS: Record<Internet["kind"], InternetPlan> = {
  fiber: internetPlans.fiber1000,
  fixedWireless: internetPlans.velora,
  dsl: internetPlans.dsl,
};

/** The plan of a home that has one. */
export const planAt = ({ kind, plan }: Internet): InternetPlan =>
  Object.values(internetPlans).find(({ id }) => id === plan) ?? USUAL_PLANS[kind];

/** Whether one of these, a plan or other extras, brings it. */
export const isIncluded = ({ includedIn = [] }: InternetExtra, bought: string[]) =>
  bought.some((id) => includedIn.includes(id));

/** What a home pays for beside its plan. */
export const extrasAt = (internet: Internet): { id: string; name: Localized; cents: number }[] =>
  Object.values<InternetExtra>(internetExtras)
    .filter(({ id }) => internet.extras?.includes(id))
    .map((extra) => ({
      id: extra.id,
      name: extra.name,
      cents: isIncluded(extra, [planAt(internet).id, ...(internet.extras ?? [])]) ? 0 : extra.monthlyCents,
    }));
