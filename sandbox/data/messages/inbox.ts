/*
 * Builds a customer's inbox and brings it up to date whenever it is read. Nothing is scheduled:
 * inboxOf compares the ledger and the orders with what was told before, and adds the letters that
 * have fallen due. The inbox and the set of told ids are kept for each world and changed in place.
 * A delivery holds the letter's name and time, not its text; wordsOf makes that in the language of
 * the call, and messageOf puts it into the app's format.
 */
import type { MessageCenterMessage, StatusChangeEntry } from "@quarvel/features/notifications/messages";
import { dayOf } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { defineShare, type World } from "../../frame/world";
import type { Account } from "../customers";
import { ledgerOf } from "../ledger/ledger";
import { monthAndDay } from "../overview/wording";
import { handInTexts } from "../shop/handIn";
import { DAYS_TO_DELIVER, isReadyAtOnce, mainItemOf, type Order, ordersOf } from "../shop/orders";
import { type Letter, type LetterName, letters, type Words } from "./letters";

const MINUTE_MS = 60_000;
const DAY_MS = 86_400_000;

export const MAIL_PATH = "/mail/v1/content";

type Status = StatusChangeEntry["status"];

/**
 * Has no status of its own: statusOf works it out from the sources. One "sent" and one "read"
 * source give "sent"; "delete" comes out when no source is either. sentAt is in milliseconds since
 * the epoch.
 */
export interface Delivery {
  id: string;
  letter: LetterName;
  sentAt: number;
  /** What it is about. */
  order?: Order;
  /** One for each way in which it was sent; each has its own status. */
  sources: { id: string; status: Status }[];
}

/**
 * With isAlsoText the id "a" gives the sources "a-push" and "a-sms", both starting with the same
 * status. Otherwise the one source has the id of the delivery itself.
 */
export function deliveryOf(id: string, letter: LetterName, sentAt: number, status: Status): Delivery {
  const { isAlsoText }: Letter = letters[letter];
  const ids = isAlsoText ? [`${id}-push`, `${id}-sms`] : [id];
  return { id, letter, sentAt, sources: ids.map((source) => ({ id: source, status })) };
}

type Seed = [LetterName, ageMs: number, Status];

/**
 * Expects a day written as YYYY-MM-DD and gives 15:00 UTC on it, in milliseconds.
 */
const officeHour = (day: string) => Date.parse(`${day}T15:00Z`);

/** An account's bills, and the thanks for those that were paid, on the days on which the ledger has them. */
function aboutBills(world: World, account: Account): { id: string; letter: LetterName; day: string }[] {
  const { bills, payments } = ledgerOf(world, account);
  // Whoever pays a part with points makes one payment.
  const made = payments.filter(({ status, paidWith }) => status === "POSTED" && paidWith.kind !== "points");
  // Bills beyond the first thirteen in the ledger's list bring no letter; payments have no such
  // limit. The statement and confirmation numbers become delivery ids, so they must not clash.
  return [
    ...bills.slice(0, 13).map(({ statementId, day }) => ({ id: statementId, letter: "bill" as const, day })),
    ...made.map(({ confirmationNumber, day }) => ({
      id: confirmationNumber,
      letter: "payment" as const,
      day,
    })),
  ];
}

const newsOfBills = (world: World) =>
  world.customer.accounts.flatMap((account) => aboutBills(world, account));

/** What had been billed and paid before the customer came here. */
const toldOf = defineShare((world) => new Set(newsOfBills(world).map(({ id }) => id)));

/**
 * Ages are counted back from now, so a seeded inbox looks equally fresh on whatever day it is
 * first opened.
 */
const SEEDS: Record<string, (world: World) => Seed[]> = {
  jane: (world) => [
    ["maintenance", MINUTE_MS, "sent"],
    ["signIn", 35 * MINUTE_MS, "sent"],
    ["travel", DAY_MS, "sent"],
    ["scams", 3 * DAY_MS, "read"],
    ["welcome", 5 * DAY_MS, "read"],
    ["internetBill", 6 * DAY_MS, "read"],
    ["billDue", 7 * DAY_MS, "read"],
    ...aboutBills(world, world.customer.accounts[0]!)
      .map(({ letter, day }): Seed => [letter, world.now() - officeHour(day), "read"])
      .sort(([, age], [, other]) => age - other),
  ],
  // An empty list counts as an answer: ?? falls back to USUAL just for customers without an entry.
  nell: () => [],
};

const USUAL: Seed[] = [
  ["scams", 3 * DAY_MS, "read"],
  ["welcome", 12 * DAY_MS, "read"],
];

/**
 * Ids follow the position in the seed list, from 1. The clock is called without its world, so it
 * must not depend on "this".
 */
const keptInboxOf = defineShare((world: World) => {
  const { customer, now } = world;
  return (SEEDS[customer.userId]?.(world) ?? USUAL).map(([letter, ageMs, status], index) =>
    deliveryOf(`${customer.userId}-${index + 1}`, letter, now() - ageMs, status),
  );
});

/** The newest first. Each order is confirmed by a letter, its arrival told by another, as are bills and payments. */
export function inboxOf(world: World): Delivery[] {
  const inbox = keptInboxOf(world);
  for (const { id, letter, day } of newsOfBills(world)) {
    if (toldOf(world).has(id)) continue;
    // Marked before the letter is pushed, so the next reading passes this id over.
    toldOf(world).add(id);
    // News of today is dated now, as 15:00 UTC may still be ahead. Older news gets its own day, so
    // a bill noticed late still sorts where it belongs.
    inbox.push(deliveryOf(id, letter, day === dayOf(world) ? world.now() : officeHour(day), "sent"));
    inbox.sort((one, other) => other.sentAt - one.sentAt);
  }
  for (const order of ordersOf(world)) {
    // Without an arrival time the order counts as arriving at infinity, which keeps orderArrived
    // from falling due.
    const { orderNumber, placedAt, arrivesAt = Number.POSITIVE_INFINITY } = order;
    if (!placedAt) continue;
    const told: [LetterName, number][] = isReadyAtOnce(order)
      ? [["orderReady", placedAt]]
      : [
          ["order", placedAt],
          ["orderArrived", arrivesAt],
        ];
    for (const [letter, sentAt] of told) {
      const id = `${letter}-${orderNumber}`;
      // A letter that isn't due yet is left for a later reading. For orders the inbox itself is
      // the record of what was told: the id joins letter and order number, so one order gets a
      // given letter once.
      if (sentAt > world.now() || inbox.some((delivery) => delivery.id === id)) continue;
      inbox.push({ ...deliveryOf(id, letter, sentAt, "sent"), order });
      inbox.sort((one, other) => other.sentAt - one.sentAt);
    }
  }
  return inbox;
}

/** Unread while one of its sources is. */
export const statusOf = ({ sources }: Delivery): Status =>
  (["sent", "read"] as const).find((status) => sources.some((source) => source.status === status)) ??
  "delete";

export function wordsOf(call: Call, { letter, order, sentAt }: Delivery): Words {
  const { language, site, customer } = call;
  const words: Words = letters[letter][language];
  const facts: Record<string, string | undefined> = {
    site,
    name: customer.firstName,
    lastAccount: customer.accounts.at(-1)?.ban,
    order: order?.orderNumber,
    product: order && mainItemOf(order).name[language],
    // A letter keeps the day that it was written with, whatever becomes of the order.
    day: monthAndDay(call, letter === "order" ? sentAt + DAYS_TO_DELIVER * DAY_MS : sentAt),
  };
  // A placeholder without a fact stays as it is written: "{order}" remains "{order}" in a letter
  // that goes with no order.
  const fill = (text: string) => text.replace(/\{(\w+)\}/g, (place, fact) => facts[fact] ?? place);
  // The clock is set back to the time of sending, so whatever handInTexts works out from it
  // doesn't shift when the letter is opened later.
  const handIn = order ? handInTexts({ ...call, now: () => sentAt }, order) : [];
  // The title and the action pass through unfilled; placeholders work in the summary and the body.
  return {
    ...words,
    summary: words.summary && fill(words.summary),
    body: [fill(words.body), ...handIn].join(" "),
  };
}

/**
 * An e-mail carries the address of its page in place of summary and body. For signIn the channels
 * are "push" and "sms", and both sources are listed with their ids.
 */
export function messageOf(call: Call, delivery: Delivery): MessageCenterMessage {
  const { id, sentAt, sources } = delivery;
  const { type, isAlsoText }: Letter = letters[delivery.letter];
  const { title, summary, body } = wordsOf(call, delivery);
  const owner = call.customer.accessId;
  return {
    id,
    type,
    owner,
    title,
    status: statusOf(delivery),
    sentAt: new Date(sentAt).toISOString(),
    channels: isAlsoText ? [type, "sms"] : [type],
    ...(type === "email"
      ? { url: `${call.site}${MAIL_PATH}/${id}?language=${call.language}` }
      : { summary, body }),
    ...(isAlsoText && { messageSources: sources.map((source) => ({ id: source.id, owner })) }),
  };
}
