/** For a field's name, the name of the item's member that holds it. `case` and `usecase` choose a variant instead. */
export type Mappings = Partial<Record<string, string>>;

export interface ListRow {
  displayName?: string;
  /** A number is an amount. */
  displayText?: string | number;
  amount?: string | number;
  displayStatus?: string;
  description?: string;
  clickable?: boolean;
  /** What a press on the name reports. */
  selectionValue?: string;
  imageUrl?: string;
  bold?: boolean;
  serviceType?: string;
  ServiceType?: string;
  /** The line's telephone number. */
  tn?: string;
  serviceName?: string;
  devicePlanCost?: string | number;
  casetype?: string;
  elementCase?: string;
  /** Members that the mappings name. */
  [member: string]: unknown;
}

export interface CardHeaderRecord {
  text?: string;
  name?: string;
  imageUrl?: string;
  description?: string;
}

export interface SectionHeaderRecord {
  text?: string;
  imageUrl?: string;
  description?: string;
  /** A value at the heading's end. */
  displayText?: string;
}

export interface TotalRecord {
  footerLabel?: string;
  footerLabelTotal?: string | number;
  terms?: string;
}

export interface FooterLink {
  /** "downloadBill", "modal" or nothing. */
  type?: string;
  displayName?: string;
  linkUrl?: string;
  selectionValue?: string;
  apiUrl?: string;
  billId?: string;
  modalIdToOpen?: string | number;
}

/** Account data as both chats get it: rows under a heading, what they come to, and where they lead. */
export interface ListCardRecord {
  cardHeader?: CardHeaderRecord;
  /** A plain text is a bullet line. */
  values?: (string | ListRow)[];
  mappings?: Mappings;
  total?: TotalRecord;
  footerLinks?: FooterLink[];
  /** "schedappointment", "modifyservice" or "billView". */
  casetype?: string;
  elementCase?: string;
}

/** What a row is about: it says so itself, or else its card, or else the card's mappings. */
export function casesOf({ casetype, elementCase, mappings }: ListCardRecord, row: ListRow = {}) {
  const caseType = row.casetype ?? casetype ?? mappings?.case;
  return { caseType, elementCase: row.elementCase ?? elementCase ?? mappings?.elementCase ?? caseType };
}

/** By which the service finds the bill of a download link. It is never an address to call. */
export const billOfLink = ({ billId, selectionValue, apiUrl }: FooterLink): string | undefined =>
  billId || selectionValue || apiUrl || undefined;

export const DisabledState = { UPGRADEFLOW: "upgradeFlow", TRADEIN_NOSELECT: "tradein-noselect" } as const;

/** The use cases whose lists show what cannot be chosen. */
export const DISABLED_USECASES: readonly string[] = Object.values(DisabledState);

/** An item's own field, else the member that the mappings name for it. An empty own text wins, unless it `yields`. */
export function getValueMapping(
  item: object,
  mappings: Mappings | undefined,
  field: string,
  emptyOwn: "wins" | "yields" = "wins",
): unknown {
  const members = item as Record<string, unknown>;
  const own = members[field];
  if (own != null && (own !== "" || emptyOwn === "wins")) return own;
  const member = mappings?.[field];
  return (member && Object.hasOwn(item, member) ? members[member] : undefined) ?? undefined;
}

/** Costs and totals come with or without their sign. */
export const withDollar = (cost: string | number): string =>
  String(cost).includes("$") ? String(cost) : `$${cost}`;
