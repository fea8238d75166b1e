import { type Account, type Customer, customers } from "../data/customers";
import { type Browser, valueIn } from "./browsers";

/** All that the carrier knows of one customer, as one browser sees it. Every call of a customer is a door to it. */
export interface World {
  browser: Browser;
  /** This world's own copy: a change to an account or a line lasts. */
  customer: Customer;
  /** The browser's clock, in milliseconds since 1970. What takes time is an end time read against it. */
  now: () => number;
}

export const nowIn = (browser: Browser) => Date.now() + browser.clockAheadMs;

export function worldOf(browser: Browser, userId: string | undefined): World | undefined {
  const seed = customers.find((known) => known.userId === userId);
  if (!seed) return undefined;
  const customer = valueIn(browser, seed, () => structuredClone(seed));
  for (const account of customer.accounts) {
    followHold(account, nowIn(browser));
    followDelivery(account, nowIn(browser));
  }
  return { browser, customer, now: () => nowIn(browser) };
}

function followHold(account: Account, now: number) {
  if (!account.hold) return;
  if (now < account.hold.endsAt) account.status = now < account.hold.startsAt ? "suspending" : "suspended";
  else Object.assign(account, { status: "active", hold: undefined, pastHold: account.hold });
}

/** What was ordered works as soon as it has come. Only a fiber gateway that was sent waits for its customer. */
function followDelivery(account: Account, now: number) {
  if (account.endsAt && now >= account.endsAt) account.status = "cancelled";
  const { startsAt, internet, awaitsTechnician } = account;
  if (!startsAt || now < startsAt || (internet?.kind === "fiber" && !awaitsTechnician)) return;
  if (["new", "awaitsInstallation"].includes(account.status)) account.status = "active";
}

const shares = new WeakMap<Customer | Account, Map<unknown, unknown>>();

function ownedBy(owner: Customer | Account): Map<unknown, unknown> {
  const owned = shares.get(owner) ?? new Map<unknown, unknown>();
  shares.set(owner, owned);
  return owned;
}

function shareOf<Share>(owner: Customer | Account, key: unknown, seed: () => Share): Share {
  const owned = ownedBy(owner);
  if (!owned.has(key)) owned.set(key, seed());
  return owned.get(key) as Share;
}

/** A customer with all that the carrier knows of them, for looking at later. Shares hold accounts: one copy keeps them the same. */
export function copyOf(customer: Customer): Customer {
  const owners = [customer, ...customer.accounts];
  const copied = structuredClone(owners.map((owner) => ({ owner, owned: [...ownedBy(owner).values()] })));
  for (const [index, { owner, owned }] of copied.entries()) {
    const keys = [...ownedBy(owners[index]!).keys()];
    shares.set(owner, new Map(keys.map((key, position) => [key, owned[position]])));
  }
  return copied[0]!.owner as Customer;
}

/** A subject's share of the world: made when first read, then changed in place. */
export function defineShare<Share>(seed: (world: World) => Share): (world: World) => Share {
  return (world) => shareOf(world.customer, seed, () => seed(world));
}

/** The same, once for each of the customer's accounts. */
export function defineAccountShare<Share>(
  seed: (world: World, account: Account) => Share,
): (world: World, account: Account) => Share {
  return (world, { ban }) => {
    const account = world.customer.accounts.find((own) => own.ban === ban);
    if (!account) throw new Error(`${world.customer.userId} has no account ${ban}`);
    return shareOf(account, seed, () => seed(world, account));
  };
}
