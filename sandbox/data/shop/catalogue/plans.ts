/*
 * Sets out what a wireless line can be sold: plans, add-ons and protections, with prices in cents
 * and wording in English and Spanish. It is nearly all constant data. Plans and add-ons are
 * records, so code can name an entry directly, while orders and fact sheets search the same
 * entries by `id`. `firstPlanFor` and `plansOnSale` hand out the very objects of `plans`, not
 * copies, so a change made to one of them shows wherever it is used.
 */
import type { Localized } from "../../../frame/language";

/** Off each plan and month with AutoPay, whichever method pays. Prices on sale hold it already. */
export const AUTOPAY_CENTS = 1_000;

/** Something that a line pays for each month. */
export interface Offer {
  /**
   * Cart items are matched to offers by this id when an order is fulfilled, and one that matches
   * no plan leaves the line's plan as it was, without an error. A plan's id also goes into its
   * fact sheet's address and its bill code, as in "BC-prepaid-15".
   */
  id: string;
  name: Localized;
  /**
   * Whole cents, so 7500 is $75.00. 0 is a valid price: the Travel Pass has no monthly charge.
   */
  monthlyCents: number;
}

export interface PlanFeature {
  key: string;
  title: Localized;
  description?: Localized;
}

export interface Plan extends Offer {
  /**
   * The compiler refuses sums with it until "unlimited" is ruled out.
   */
  dataGb: number | "unlimited";
  /** All lines of the account draw on the same data. */
  isShared?: boolean;
  /** 0 without a hotspot. */
  hotspotGb: number | "unlimited";
  /**
   * Nothing derives these from `dataGb` or `hotspotGb`. Premium says 60 in `hotspotGb` and again
   * in `hotspot(60)`, so a new amount has to be set in both places.
   */
  features: PlanFeature[];
}

export interface AddOn extends Offer {
  description: Localized;
  /**
   * Not a key to the add-on: Travel Pass and International calling share "LUGGAGE", Photo Storage
   * and Strivo share "CLOUD_UPLOAD".
   */
  icon: "CALL_BLOCKER" | "LUGGAGE" | "CLOUD_UPLOAD";
  /** Its page on the web site. */
  path: string;
}

/**
 * One object stands in the features of five plans, so new wording here changes them all. The
 * tablet plan goes without it.
 */
const talkAndText: PlanFeature = {
  key: "talkAndText",
  title: { en: "Unlimited talk and text", es: "Llamadas y textos ilimitados" },
  description: {
    en: "In and between the U.S., Mexico and Canada.",
    es: "En y entre EE. UU., México y Canadá.",
  },
};
const fiveG: PlanFeature = { key: "5g", title: { en: "5G access", es: "Acceso a 5G" } };
/**
 * Premium and Extra have this one, Starter has `unlimitedData`. All three say "unlimited" in
 * `dataGb`, so only the feature tells whether the speed may drop.
 */
const fullSpeed: PlanFeature = {
  key: "fullSpeedData",
  title: { en: "Unlimited high-speed data", es: "Datos ilimitados de alta velocidad" },
  description: {
    en: "Your speed stays the same, however much you use.",
    es: "Tu velocidad no cambia, uses lo que uses.",
  },
};
const unlimitedData: PlanFeature = {
  key: "unlimitedData",
  title: { en: "Unlimited data", es: "Datos ilimitados" },
  description: {
    en: "May be slower for a while when the network is busy.",
    es: "Pueden ser más lentos por un rato si la red está ocupada.",
  },
};
/**
 * The amount is part of the key, so that plans of different size don't share one: `data(10)` gives
 * "data10" and "10 GB of data a month".
 */
const data = (gb: number): PlanFeature => ({
  key: `data${gb}`,
  title: { en: `${gb} GB of data a month`, es: `${gb} GB de datos al mes` },
  description: {
    en: "After that it slows down, at no extra cost.",
    es: "Después baja la velocidad, sin costo adicional.",
  },
});
/**
 * Plans whose `hotspotGb` is 0 leave this out, since `hotspot(0)` would advertise "0 GB of hotspot
 * data".
 */
const hotspot = (gb: number): PlanFeature => ({
  key: `hotspot${gb}`,
  title: { en: `${gb} GB of hotspot data`, es: `${gb} GB de datos de hotspot` },
  description: {
    en: "Share your connection with a laptop or tablet.",
    es: "Comparte tu conexión con una laptop o tableta.",
  },
});

/**
 * `satisfies` checks each entry against `Plan` yet keeps the exact keys, so `plans.starter` is
 * known to exist and a misspelt key fails to compile. An annotation as `Record<string, Plan>`
 * would lose that. Ids have to differ, because searches by id take the first match.
 */
export const plans = {
  premium: {
    id: "unlimited-premium",
    name: { en: "Unlimited Premium", es: "Ilimitado Premium" },
    monthlyCents: 7500,
    dataGb: "unlimited",
    hotspotGb: 60,
    features: [fullSpeed, hotspot(60), talkAndText, fiveG],
  },
  extra: {
    id: "unlimited-extra",
    name: { en: "Unlimited Extra", es: "Ilimitado Extra" },
    monthlyCents: 6500,
    dataGb: "unlimited",
    hotspotGb: 30,
    features: [fullSpeed, hotspot(30), talkAndText, fiveG],
  },
  starter: {
    id: "unlimited-starter",
    name: { en: "Unlimited Starter", es: "Ilimitado Inicial" },
    monthlyCents: 5000,
    dataGb: "unlimited",
    hotspotGb: 0,
    features: [unlimitedData, talkAndText, fiveG],
  },
  tablet: {
    id: "tablet-10",
    name: { en: "Tablet 10 GB", es: "Tableta 10 GB" },
    monthlyCents: 1500,
    dataGb: 10,
    hotspotGb: 0,
    features: [data(10), fiveG],
  },
  business: {
    id: "business-share-60",
    name: { en: "Business Share 60 GB", es: "Negocios Compartido 60 GB" },
    monthlyCents: 6500,
    dataGb: 60,
    isShared: true,
    hotspotGb: "unlimited",
    features: [data(60), talkAndText, fiveG],
  },
  prepaid: {
    id: "prepaid-15",
    name: { en: "Prepaid 15 GB", es: "Prepago 15 GB" },
    monthlyCents: 4000,
    dataGb: 15,
    hotspotGb: 5,
    features: [data(15), hotspot(5), talkAndText],
  },
} satisfies Record<string, Plan>;

/** What a new line has until another is chosen. */
export const firstPlanFor = (category = "phone"): Plan =>
  category === "tablet" ? plans.tablet : plans.starter;

/** What a new phone's line can be had with, the best first. */
export const plansOnSale: Plan[] = [plans.premium, plans.extra, plans.starter];

/**
 * Fulfilment compares these ids with those of all items in a cart line, whatever their kind, so an
 * add-on must not share its id with a plan or a protection. The add-ons found come in the order of
 * this record, not of the cart.
 */
export const addOns = {
  callBlocker: {
    id: "call-blocker",
    name: { en: "Call Blocker Plus", es: "Bloqueo de Llamadas Plus" },
    description: { en: "Stops spam before it rings", es: "Detiene el spam antes de que suene" },
    monthlyCents: 399,
    icon: "CALL_BLOCKER",
    path: "/wireless/add-ons/call-blocker",
  },
  travelPass: {
    id: "travel-pass",
    name: { en: "Travel Pass", es: "Pase de Viaje" },
    description: { en: "Pay only for the days abroad", es: "Paga solo los días en el extranjero" },
    monthlyCents: 0,
    icon: "LUGGAGE",
    path: "/wireless/add-ons/travel-pass",
  },
  photoStorage: {
    id: "photo-storage",
    name: { en: "Photo Storage", es: "Almacenamiento de Fotos" },
    description: { en: "500 GB for photos and videos", es: "500 GB para fotos y videos" },
    monthlyCents: 499,
    icon: "CLOUD_UPLOAD",
    path: "/wireless/add-ons/photo-storage",
  },
  callsAbroad: {
    id: "calls-abroad",
    name: { en: "International calling", es: "Llamadas internacionales" },
    description: { en: "Call 85 countries from home", es: "Llama a 85 países desde casa" },
    monthlyCents: 1500,
    icon: "LUGGAGE",
    path: "/wireless/add-ons/international-calling",
  },
  /** Sold beside a plan, and not with the smallest one. */
  strivo: {
    id: "strivo",
    name: { en: "Quarvel Strivo", es: "Quarvel Strivo" },
    description: {
      en: "Your phone goes first on a busy network",
      es: "Tu teléfono va primero en una red ocupada",
    },
    monthlyCents: 700,
    icon: "CLOUD_UPLOAD",
    path: "/wireless/add-ons/strivo",
  },
} satisfies Record<string, AddOn>;

export interface Protection extends Offer {
  /**
   * A phrase to be read in the order of `protections`: the last one begins with "The same" and
   * makes sense only after the one before it.
   */
  covers: Localized;
  /** What each claim costs. */
  deductibleCents: number;
}

/**
 * Also the first entry of `protections`, as the same object, so the two can't drift apart.
 */
export const deviceProtection: Protection = {
  id: "device-protection",
  name: { en: "Device Protection", es: "Protección de Dispositivo" },
  monthlyCents: 1400,
  covers: { en: "Loss, theft and damage", es: "Pérdida, robo y daños" },
  deductibleCents: 9900,
};

/** All that can be had, the usual one first. */
export const protections: Protection[] = [
  deviceProtection,
  {
    id: "device-protection-plus",
    name: { en: "Device Protection Plus", es: "Protección de Dispositivo Plus" },
    monthlyCents: 1800,
    covers: {
      en: "Loss, theft and damage, with repairs of the screen at no cost",
      es: "Pérdida, robo y daños, con reparación de pantalla sin costo",
    },
    deductibleCents: 4900,
  },
  {
    id: "device-protection-four",
    name: { en: "Device Protection Plus for four", es: "Protección de Dispositivo Plus para cuatro" },
    monthlyCents: 4500,
    covers: {
      en: "The same for four phones on your account",
      es: "Lo mismo para cuatro teléfonos de tu cuenta",
    },
    deductibleCents: 4900,
  },
];
