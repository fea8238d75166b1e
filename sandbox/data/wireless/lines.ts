import { dayOf } from "../../frame/clock";
import { accountOfLine, own } from "../../frame/guards";
import type { Localized } from "../../frame/language";
import { defineAccountShare, type World } from "../../frame/world";
import type { Account, Line } from "../customers";
import { type Device, deviceNamed } from "../shop/catalogue/devices";
import { INSTALLMENTS, installmentOf } from "../shop/catalogue/items";
import { type AddOn, addOns, deviceProtection, type Offer, type Plan, plans } from "../shop/catalogue/plans";

interface Installments {
  monthlyCents: number;
  count: number;
  paid: number;
  upgradeAfter: number;
  /** Each month, for the right to upgrade early. */
  trevantCents?: number;
  /** Each month, for the phone that was handed in. */
  tradeInCents?: number;
  /** Each month, for the number that came along. */
  numberCreditCents?: number;
}

/** A device before the present one, kept at the upgrade: the rest of it is still due. */
export interface FormerDevice {
  name: string;
  installments: Installments;
}

/** All that is known of one line. Cards, the services tab and the bill are views of it. Days read "2027-03-10". */
export interface WirelessLine {
  ctn: string;
  ban: string;
  name: string;
  isPrimary: boolean;
  /** Nobody bought the phone here that a customer brought along. */
  device: Device & { imei: string; boughtOn?: string };
  plan: Plan;
  discountCents: number;
  discountName: Localized;
  taxesCents: number;
  addOns: AddOn[];
  /** None for a device that was bought outright; it is paid off when `paid` reaches `count`. */
  installments?: Installments;
  /** The newest first. */
  formerDevices: FormerDevice[];
  /** For phones that were handed in for a device that was paid at once: a credit on each of so many bills. */
  tradeInCredits: { monthlyCents: number; left: number }[];
  protection?: Offer & {
    claim?: { number: string; filedOn: string };
  };
  /** It came lately. */
  hasNewDevice?: boolean;
  /** Unknown for a phone that was brought along. */
  warrantyEndsOn?: string;
  /** What `usage.ts` varies from day to day. */
  usualGbPerDay: number;
  isSuspendedByChoice: boolean;
  /** From this day on nothing was used. */
  suspendedOn?: string;
  /** Whether a refresh of its connection succeeds. */
  canRefresh: boolean;
  /** A bought line is not active before this moment. */
  startsAt?: number;
  /** Its day, by the customer's calendar. */
  startsOn?: string;
  /** What orders change once they are delivered. */
  coming: { at: number; change: Partial<WirelessLine> }[];
}

interface Story {
  plan?: Plan;
  addOns?: AddOn[];
  /** None for a device that was bought outright. */
  paidInstallments?: number;
  protection?: "insured" | "claimed";
  usualGbPerDay?: number;
  isSuspendedByChoice?: boolean;
}

const MULTI_LINE_DISCOUNT: Localized = { en: "Multi-line discount", es: "Descuento por varias líneas" };
const KINDREL_DISCOUNT: Localized = { en: "Kindrel discount", es: "Descuento Kindrel" };

const DAYS_PER_MONTH = 30;
const DAYS_NEW = 6 * DAYS_PER_MONTH;
const DAYS_SUSPENDED = { byChoice: 30, unpaid: 3 };

/** What sets a demo line apart, by its number. */
const stories: Record<string, Story> = {
  "5550100142": {
    plan: plans.premium,
    addOns: [addOns.callBlocker, addOns.travelPass],
    paidInstallments: 10,
    protection: "claimed",
    usualGbPerDay: 0.8,
  },
  "5550100143": { paidInstallments: INSTALLMENTS, usualGbPerDay: 1.2 },
  "5550100144": { usualGbPerDay: 0.2 },
  "5550100181": {
    addOns: [addOns.photoStorage],
    paidInstallments: 6,
    protection: "insured",
    usualGbPerDay: 0.7,
  },
  "5550100184": { isSuspendedByChoice: true },
  "5550100127": { paidInstallments: 20, protection: "insured" },
  "5550100155": { plan: plans.premium, paidInstallments: 27, protection: "insured" },
  "5550100166": { plan: plans.premium, paidInstallments: 0 },
  "5550100131": { plan: plans.premium, addOns: [addOns.photoStorage], paidInstallments: 15 },
  "5550100191": { plan: plans.premium, addOns: [addOns.travelPass], paidInstallments: 4 },
};

const keptLinesOf = defineAccountShare((world, account) =>
  account.lines.map((line) => seed(world, account, line)),
);

export function linesOf(world: World, account: Account): WirelessLine[] {
  const lines = keptLinesOf(world, account);
  for (const line of lines) {
    for (const { at, change } of line.coming) if (at <= world.now()) Object.assign(line, change);
    line.coming = line.coming.filter(({ at }) => at > world.now());
    line.hasNewDevice = (line.device.boughtOn ?? "") > dayOf(world, -DAYS_NEW);
  }
  return lines;
}

/** Puts a bought line on the account, with all that sets it apart from a usual one. */
export function addLine(world: World, account: Account, line: Line, more: Partial<WirelessLine>) {
  const lines = keptLinesOf(world, account);
  account.lines.push(line);
  lines.push({ ...seed(world, account, line), ...more });
}

/** One of the customer's lines, on whichever account; 403 for any other number. */
export const lineOf = (world: World, ctn: string): WirelessLine =>
  own(linesOf(world, accountOfLine(world.customer, ctn)).find((line) => line.ctn === ctn));

export const allLinesOf = (world: World): WirelessLine[] =>
  world.customer.accounts.flatMap((account) => linesOf(world, account));

export type LineState = "active" | "notActivated" | "suspendedByChoice" | "suspendedUnpaid";

/** It was bought, and its phone or SIM has not come yet. */
export const isOnItsWay = ({ now }: World, { startsAt = 0 }: WirelessLine) => now() < startsAt;

export function lineState(world: World, line: WirelessLine): LineState {
  const { status, hold } = accountOfLine(world.customer, line.ctn);
  if (status === "new" || isOnItsWay(world, line)) return "notActivated";
  if (status === "suspended") return hold ? "suspendedByChoice" : "suspendedUnpaid";
  return line.isSuspendedByChoice ? "suspendedByChoice" : "active";
}

export const paymentsLeft = ({ installments }: Pick<WirelessLine, "installments">) =>
  installments ? installments.count - installments.paid : 0;

/** Each bill holds one, also of every former device. */
export function payInstallment(line: WirelessLine) {
  for (const { installments } of [line, ...line.formerDevices])
    if (installments && installments.paid < installments.count) installments.paid++;
  for (const credit of line.tradeInCredits) if (credit.left > 0) credit.left--;
}

/** At the customer's wish: the line cannot be used, and keeps its number. */
export function suspendByChoice(world: World, line: WirelessLine) {
  line.isSuspendedByChoice = true;
  line.suspendedOn = dayOf(world);
}

export function resume(line: WirelessLine) {
  line.isSuspendedByChoice = false;
  line.suspendedOn = undefined;
}

export const awaitsNewDevice = ({ coming }: WirelessLine) => coming.some(({ change }) => change.device);

/** How many installments come before its next upgrade. */
export const paymentsToUpgrade = ({ installments }: WirelessLine) =>
  installments ? Math.max(0, installments.upgradeAfter - installments.paid) : 0;

/** An upgrade is open to a device that is paid off, or far enough, and has no successor on its way. */
export const canUpgrade = (line: WirelessLine) => paymentsToUpgrade(line) === 0 && !awaitsNewDevice(line);

export interface Charge {
  kind:
    | "plan"
    | "discount"
    | "installment"
    | "formerInstallment"
    | "credit"
    | "protection"
    | "addOn"
    | "taxes";
  name: Localized;
  /** Below zero for a discount or credit. */
  cents: number;
  /** Of installments. */
  timesPaid?: number;
}

/** The rows of the line's cost details, and of its part of the bill. */
export function monthlyCharges(line: WirelessLine): Charge[] {
  const { plan, device, protection } = line;
  const installments = paymentsLeft(line) ? line.installments : undefined;
  const former = line.formerDevices.filter((phone) => paymentsLeft(phone) > 0);
  // A phone that is kept keeps its credits, too.
  const paid = [installments, ...former.map((phone) => phone.installments)];
  const tradeIns = [
    ...paid.map((each) => each?.tradeInCents ?? 0),
    ...line.tradeInCredits.map(({ left, monthlyCents }) => (left > 0 ? monthlyCents : 0)),
  ];
  const charges: Charge[] = [
    { kind: "plan", name: plan.name, cents: plan.monthlyCents },
    {
      kind: "discount",
      name: line.discountName,
      cents: -line.discountCents,
    },
    {
      kind: "installment",
      name: { en: `${device.name} installment`, es: `Cuota del ${device.name}` },
      cents: installments?.monthlyCents ?? 0,
      timesPaid: installments?.paid,
    },
    ...former.map(
      ({ name, installments }): Charge => ({
        kind: "formerInstallment",
        name: { en: `Former ${name} installment`, es: `Cuota del ${name} anterior` },
        cents: installments.monthlyCents,
        timesPaid: installments.paid,
      }),
    ),
    {
      kind: "credit",
      name: { en: "Trade-in credit", es: "Crédito por canje" },
      cents: -sum(tradeIns),
    },
    {
      kind: "credit",
      name: { en: "Credit for your number", es: "Crédito por tu número" },
      cents: -sum(paid.map((each) => each?.numberCreditCents ?? 0)),
    },
    { kind: "addOn", name: { en: "Trevant", es: "Trevant" }, cents: installments?.trevantCents ?? 0 },
    {
      kind: "protection",
      name: protection?.name ?? deviceProtection.name,
      cents: protection?.monthlyCents ?? 0,
    },
    ...line.addOns.map(({ name, monthlyCents }): Charge => ({ kind: "addOn", name, cents: monthlyCents })),
    { kind: "taxes", name: { en: "Taxes and fees", es: "Impuestos y cargos" }, cents: line.taxesCents },
  ];
  return charges.filter(({ cents }) => cents !== 0);
}

const sum = (cents: number[]) => cents.reduce((total, each) => total + each, 0);

export const monthlyCents = (line: WirelessLine) => sum(monthlyCharges(line).map(({ cents }) => cents));

/** Taxes and fees of each month. A prepaid plan holds them. */
export function lineTaxesCents(type: Account["type"], category: Device["category"] = "phone"): number {
  if (category !== "phone") return 304;
  return type === "prepaid" ? 0 : 412;
}

function seed(world: World, account: Account, { ctn, name, device, isPrimary = false }: Line): WirelessLine {
  const model = deviceNamed(device);
  if (!model) throw new Error(`No device is called ${device}`);
  const story = stories[ctn] ?? {};
  const { paidInstallments: paid } = story;
  const isPhone = model.category === "phone";
  const ageInDays = (paid ?? 16) * DAYS_PER_MONTH;
  const claim = { number: `CL-${ctn.slice(-6)}`, filedOn: dayOf(world, -2) };
  const suspended = story.isSuspendedByChoice
    ? "byChoice"
    : account.status === "suspended"
      ? "unpaid"
      : undefined;
  // A copy: plans and add-ons are every browser's.
  return structuredClone({
    ctn,
    ban: account.ban,
    name,
    isPrimary,
    device: { ...model, imei: `00440${ctn}`, boughtOn: dayOf(world, -ageInDays) },
    plan: story.plan ?? usualPlan(account, model),
    discountCents: isPhone && account.lines.length > 1 ? 1000 : 0,
    discountName: account.membership === "kindrel" ? KINDREL_DISCOUNT : MULTI_LINE_DISCOUNT,
    taxesCents: lineTaxesCents(account.type, model.category),
    addOns: story.addOns ?? [],
    installments:
      paid === undefined
        ? undefined
        : { monthlyCents: installmentOf(model), count: INSTALLMENTS, paid, upgradeAfter: 9 },
    formerDevices: [],
    tradeInCredits: [],
    protection: story.protection && { ...deviceProtection, ...(story.protection === "claimed" && { claim }) },
    warrantyEndsOn: dayOf(world, 365 - ageInDays),
    usualGbPerDay: story.usualGbPerDay ?? 0.4,
    isSuspendedByChoice: story.isSuspendedByChoice ?? false,
    suspendedOn: suspended && dayOf(world, -DAYS_SUSPENDED[suspended]),
    canRefresh: isPhone,
    coming: [],
  });
}

function usualPlan({ type }: Account, { category }: Device): Plan {
  if (category === "tablet") return plans.tablet;
  return type === "business" || type === "prepaid" ? plans[type] : plans.starter;
}
