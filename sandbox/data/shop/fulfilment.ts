import { DAY_MS, dayOfMoment } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { World } from "../../frame/world";
import type { Account, Customer } from "../customers";
import { ledgerOf, storedMethod } from "../ledger/ledger";
import type { StoredMethod } from "../ledger/types";
import { addVisit } from "../support/visits";
import { addLine, lineOf, type WirelessLine } from "../wireless/lines";
import { knownAddress, needsTechnician } from "./addresses";
import type { CartLine, Owner } from "./cart";
import { type Device, deviceNamed, deviceOf } from "./catalogue/devices";
import { internetPlans } from "./catalogue/internet";
import { INSTALLMENTS, type Item, installmentOf, TREVANT_CENTS, UPGRADE_AFTER } from "./catalogue/items";
import { addOns, plans, protections } from "./catalogue/plans";
import { newNumber } from "./numbers";
import { phonesToPayOff } from "./oldPhone";

/** Whoever orders, in their language and by their calendar. */
export type Buyer = World & Pick<Call, "language" | "headers">;

const WARRANTY_DAYS = 365;

/** When the technician comes to a new fiber home, unless its customer takes another time. */
export const INSTALLATION_HOURS = { from: "08:00", to: "10:00" };

/**
 * What was bought comes true: at once what has to be seen of it, the rest when it arrives. With a method for it,
 * AutoPay is turned on for the accounts whose prices ask for it.
 */
export function fulfil(
  call: Buyer,
  lines: CartLine[],
  arrivalOf: (line: CartLine) => number,
  autopayMethod?: StoredMethod,
) {
  // Bills of the past must not know of it.
  for (const account of call.customer.accounts) ledgerOf(call, account);
  for (const line of lines) {
    const account = accountWith(call, line, arrivalOf(line));
    if (account && autopayMethod && lacksAutopay(call, account))
      payAutomatically(call, account, autopayMethod);
  }
}

/** Of a purchase that brings another plan, the account that has it now. */
function accountWith(call: Buyer, { owner, items }: CartLine, at: number): Account | undefined {
  if (owner.kind === "newLine") return openLine(call, owner, items, at);
  if (owner.kind === "address") return openHome(call, owner.glid, items, at);
  if (owner.kind === "number") upgrade(call, owner.ctn, items, at);
  return undefined;
}

/** It is billed more than its prices say until somebody turns AutoPay on. */
export function lacksAutopay(world: World, account: Account): boolean {
  const { autopayMethodId, isPricedWithAutopay } = ledgerOf(world, account);
  return isPricedWithAutopay && !autopayMethodId;
}

function payAutomatically(world: World, account: Account, method: StoredMethod) {
  const ledger = ledgerOf(world, account);
  if (!storedMethod(ledger, method.id)) ledger.methods.unshift(method);
  ledger.autopayMethodId = method.id;
}

const itemOf = (items: Item[], kind: Item["kind"]) => items.find((item) => item.kind === kind);

/** What the items make of a line. What none of them is about stays as it is. */
function changeBy(call: Buyer, ctn: string, items: Item[], at: number): Partial<WirelessLine> {
  const plan = Object.values(plans).find(({ id }) => id === itemOf(items, "plan")?.id);
  const protection = itemOf(items, "protection");
  return {
    ...(boughtPhone(call, ctn, items, at) ?? ownPhone(items)),
    ...(plan && { plan }),
    // None of them where the line's ends.
    ...(protection && { protection: protections.find(({ id }) => id === protection.id) }),
  };
}

function boughtPhone(call: Buyer, ctn: string, items: Item[], at: number): Partial<WirelessLine> | undefined {
  const bought = itemOf(items, "device");
  const device = deviceOf(bought?.id);
  if (!bought || !device) return undefined;
  return {
    device: { ...device, imei: `00440${ctn}`, boughtOn: dayOfMoment(call, at) },
    installments: bought.months ? installmentsOf(device, bought, items) : undefined,
    warrantyEndsOn: dayOfMoment(call, at + WARRANTY_DAYS * DAY_MS),
  };
}

/** How old it is and what its maker still covers, only its owner knows. */
function ownPhone(items: Item[]): Partial<WirelessLine> | undefined {
  const { sku, imei = "" } = itemOf(items, "sim")?.ownPhone ?? {};
  const device = deviceOf(sku);
  return device && { device: { ...device, imei }, installments: undefined, warrantyEndsOn: undefined };
}

const creditIn = (items: Item[], kind: "tradeIn" | "numberCredit") =>
  -(itemOf(items, kind)?.monthlyCents ?? 0);

const installmentsOf = (
  device: Device,
  { hasTrevant }: Item,
  items: Item[],
): WirelessLine["installments"] => ({
  monthlyCents: installmentOf(device),
  count: INSTALLMENTS,
  paid: 0,
  upgradeAfter: hasTrevant ? UPGRADE_AFTER.withTrevant : UPGRADE_AFTER.without,
  trevantCents: hasTrevant ? TREVANT_CENTS : undefined,
  tradeInCents: creditIn(items, "tradeIn"),
  numberCreditCents: creditIn(items, "numberCredit"),
});

/** Of a device that is paid at once: else they stand among its installments. */
const tradeInCreditsOf = (items: Item[]): WirelessLine["tradeInCredits"] =>
  itemOf(items, "device")?.months || !creditIn(items, "tradeIn")
    ? []
    : [{ monthlyCents: creditIn(items, "tradeIn"), left: INSTALLMENTS }];

const addOnsIn = (items: Item[]) =>
  Object.values(addOns).filter(({ id }) => items.some((item) => item.id === id));

function upgrade(call: Buyer, ctn: string, items: Item[], at: number) {
  const line = lineOf(call, ctn);
  const added = addOnsIn(items).filter(({ id }) => line.addOns.every((own) => own.id !== id));
  const change = { ...changeBy(call, ctn, items, at), addOns: [...line.addOns, ...added] };
  // A claim that was filed goes on with it.
  if (change.protection && change.protection.id === line.protection?.id) delete change.protection;
  if (change.device) {
    change.formerDevices = phonesToPayOff(line, items);
    change.tradeInCredits = [...line.tradeInCredits, ...tradeInCreditsOf(items)];
  }
  line.coming.push({ at, change });
}

/** The account that a new line joins; a customer without one gets a new account. */
export const accountForNewLine = ({ accounts }: Customer): Account | undefined =>
  accounts.find(
    ({ type, status }) => type === "wireless" && status !== "cancelled" && status !== "suspended",
  );

function openLine(
  call: Buyer,
  owner: Extract<Owner, { kind: "newLine" }>,
  items: Item[],
  at: number,
): Account {
  const account =
    accountForNewLine(call.customer) ??
    openAccount(call, { type: "wireless", status: "new", lines: [], startsAt: at }, "00447");
  // Its order names the number from now on.
  owner.number ??= { ctn: newNumber(call, owner.areaCode), isPortedIn: false };
  const { ctn } = owner.number;
  const change = changeBy(call, ctn, items, at);
  const device = change.device?.name ?? deviceNamed("Lumo 10")!.name;
  const line = {
    ctn,
    // One of several that came together is told by its number.
    name: speaking(call)(`Line ${ctn.slice(-4)}`, `Línea ${ctn.slice(-4)}`),
    device,
    isPrimary: account.lines.length === 0,
  };
  // No discount that the order did not name.
  addLine(call, account, line, {
    ...change,
    discountCents: 0,
    addOns: addOnsIn(items),
    tradeInCredits: tradeInCreditsOf(items),
    startsAt: at,
    startsOn: dayOfMoment(call, at),
  });
  return account;
}

function openHome(call: Buyer, glid: string, items: Item[], at: number): Account | undefined {
  const known = knownAddress(glid);
  const { street, city, state, zip } = known;
  const plan = Object.values(internetPlans).find(({ id }) => id === itemOf(items, "internet")?.id);
  if (!plan) return undefined;
  const extras = items.filter(({ kind }) => kind === "internetExtra").map(({ id }) => id);
  const internet = { kind: plan.kind, address: { street, city, state, zip }, plan: plan.id, extras };
  const former = call.customer.accounts.find(
    ({ status, internet }) => status !== "cancelled" && internet?.address.street === street,
  );
  // A fiber home keeps what it has until its gateway is set up.
  if (former && plan.kind !== "fiber") former.endsAt = at;
  const series = plan.kind === "fiber" ? "31889" : "54129";
  const awaitsTechnician = plan.kind === "fiber" && needsTechnician(known);
  const account = openAccount(
    call,
    { type: "broadband", status: "awaitsInstallation", lines: [], internet, startsAt: at, awaitsTechnician },
    series,
  );
  if (awaitsTechnician)
    addVisit(call, {
      ban: account.ban,
      kind: "install",
      day: dayOfMoment(call, at),
      ...INSTALLATION_HOURS,
    });
  return account;
}

/** Its ledger is opened with it and knows no bills of the past. */
function openAccount(call: Buyer, opened: Omit<Account, "ban">, series: string): Account {
  const { accounts } = call.customer;
  const account = { ...opened, ban: `${series}${String(accounts.length * 13 + 1001)}` };
  const [first] = accounts;
  accounts.push(account);
  const ledger = ledgerOf(call, account);
  if (first) ledger.methods = [...ledgerOf(call, first).methods];
  // As all prices of the shop are.
  ledger.isPricedWithAutopay = true;
  return account;
}
