import type { ServiceAddress } from "@quarvel/features/shop/address";
import { refuse } from "../../frame/routes";
import { customers } from "../customers";

export type Coverage = "fiber" | "partnerFiber" | "fixedWireless" | "none";

/** What makes buying internet there different from elsewhere. */
export type Peculiarity =
  /** The cell has no room for another home. */
  | "cellFull"
  | "noBooster"
  /** No line leads into the house yet. */
  | "needsTechnician"
  | "localPricing"
  /** Its plans are sold on the site alone. */
  | "onSiteOnly";

export interface KnownAddress extends Required<Omit<ServiceAddress, "addressLine2">> {
  /** Of an apartment. Its building is an address of its own. */
  addressLine2?: string;
  /** With the apartment. */
  street: string;
  coverage: Coverage;
  peculiarity?: Peculiarity;
}

type Surveyed = [
  street: string,
  city: string,
  state: string,
  zip: string,
  coverage: Coverage,
  peculiarity?: Peculiarity,
  unit?: string,
];

const ADDRESSES: Surveyed[] = [
  ["88 Maple Row", "Raleigh", "NC", "27608", "fiber"],
  ["52 Juniper Court", "Raleigh", "NC", "27608", "fiber"],
  ["1418 Alder Lane", "Austin", "TX", "78704", "fiber"],
  ["907 Larkspur Avenue", "Austin", "TX", "78704", "fiber"],
  ["240 Maple Terrace", "Dallas", "TX", "75201", "partnerFiber"],
  ["310 Mesa Drive", "Tulsa", "OK", "74105", "fixedWireless"],
  ["118 Cedar Hollow", "Wimberley", "TX", "78676", "fixedWireless"],
  ["15 Maple Creek Road", "Wimberley", "TX", "78676", "fixedWireless"],
  ["9 Canyon Pass", "Wimberley", "TX", "78676", "none"],
  ["4100 Ridge Road", "Tulsa", "OK", "74105", "none"],
  ["17 Old Mill Road", "Wimberley", "TX", "78676", "fixedWireless"],
  ["561 Depot Street", "Austin", "TX", "78704", "fiber"],
  ["26 Willow Bend", "Wimberley", "TX", "78676", "fixedWireless", "cellFull"],
  ["640 Prairie Way", "Tulsa", "OK", "74105", "fixedWireless", "noBooster"],
  ["12 Orchard Close", "Austin", "TX", "78704", "fiber", "needsTechnician"],
  ["305 Beacon Hill", "Raleigh", "NC", "27608", "fiber", "localPricing"],
  ["77 Quarry Lane", "Austin", "TX", "78704", "fiber", "onSiteOnly"],
];

/** Nobody reads that the carrier has not come to where they have its internet. */
const OTHER_HOMES = customers.flatMap(({ accounts }) =>
  accounts.flatMap(({ internet }): Surveyed[] => {
    if (!internet || ADDRESSES.some(([street]) => street === internet.address.street)) return [];
    const { street, city, state, zip } = internet.address;
    return [[street, city, state, zip, internet.kind === "fiber" ? "fiber" : "fixedWireless"]];
  }),
);

const BUILDING = ["600 Trinity Street", "Austin", "TX", "78701", "fiber"] as const satisfies Surveyed;
const APARTMENTS = ["APT 3", "APT 12"].map((unit): Surveyed => [...BUILDING, undefined, unit]);

/** "600 Trinity Street, APT 12" */
export const streetOf = ({ addressLine1, addressLine2 }: Partial<ServiceAddress>) =>
  [addressLine1, addressLine2].filter(Boolean).join(", ");

/** All addresses that the carrier has surveyed, with what it can offer there. */
export const knownAddresses: KnownAddress[] = [...ADDRESSES, ...OTHER_HOMES, BUILDING, ...APARTMENTS].map(
  ([addressLine1, city, state, zip, coverage, peculiarity, addressLine2], index) => ({
    addressLine1,
    addressLine2,
    street: streetOf({ addressLine1, addressLine2 }),
    city,
    state,
    zip,
    coverage,
    peculiarity,
    glid: `GL${4100 + index}`,
  }),
);

export const knownAddress = (glid: string): KnownAddress =>
  knownAddresses.find((known) => known.glid === glid) ??
  refuse(404, { message: "This address has not been surveyed" });

/** Fiber is brought and set up by a technician there, and is never sent. */
export const needsTechnician = ({ peculiarity }: Pick<KnownAddress, "peculiarity">) =>
  peculiarity === "needsTechnician";

/** The cell that serves it has room for another home. */
export const canHaveVelora = ({ coverage, peculiarity }: KnownAddress) =>
  coverage === "fixedWireless" && peculiarity !== "cellFull";

export const inOneLine = ({ street, city, state, zip }: KnownAddress) =>
  `${street}, ${city}, ${state} ${zip}`;

/** As people type them. */
const SHORT_FOR: Record<string, string> = {
  ave: "avenue",
  ct: "court",
  dr: "drive",
  ln: "lane",
  rd: "road",
  st: "street",
  ter: "terrace",
};

/** Those that hold every word typed; what follows "apt" or "unit" is no part of a street. */
export function addressesLike(typed: string): KnownAddress[] {
  const words = typed
    .toLowerCase()
    .replace(/(?:\bapt\b|\bunit\b|#).*/, "")
    .split(/[\s,.]+/);
  return knownAddresses.filter((address) => {
    const line = inOneLine(address).toLowerCase();
    return words.every((word) => line.includes(word) || line.includes(SHORT_FOR[word] ?? word));
  });
}

/** A picked address by its `glid`, a typed one by its words. */
export function addressAt({
  glid,
  addressLine1 = "",
  addressLine2 = "",
  zip,
}: Partial<ServiceAddress>): KnownAddress | undefined {
  const words = addressLine1
    .trim()
    .toLowerCase()
    .split(/[\s.]+/);
  const street = words
    .map((word) => SHORT_FOR[word] ?? word)
    .join(" ")
    .trim();
  const named = knownAddresses.find((known) => known.glid === glid);
  const there = knownAddresses.filter(
    (known) => known.zip === zip && known.addressLine1.toLowerCase() === street,
  );
  return named ?? there.find((known) => numberOf(known.addressLine2) === numberOf(addressLine2)) ?? there[0];
}

/** "Apt 12", "#12" and "12" are one apartment. */
const numberOf = (unit = "") => /\w*$/.exec(unit.trim().toLowerCase())?.[0];
