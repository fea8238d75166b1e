import type { MessageCenterMessage, StatusChangeEntry } from "@quarvel/features/notifications/messages";
import type { Call } from "../../frame/routes";
import { defineShare, type World } from "../../frame/world";
import { type Letter, type LetterName, letters, type Words } from "./letters";

const MINUTE_MS = 60_000;
const DAY_MS = 86_400_000;

export const MAIL_PATH = "/msapi/mail/v1/content";

type Status = StatusChangeEntry["status"];

export interface Delivery {
  id: string;
  letter: LetterName;
  sentAt: number;
  /** One for each way in which it was sent; each has its own status. */
  sources: { id: string; status: Status }[];
}

export function deliveryOf(id: string, letter: LetterName, sentAt: number, status: Status): Delivery {
  const { isAlsoText }: Letter = letters[letter];
  const ids = isAlsoText ? [`${id}-push`, `${id}-sms`] : [id];
  return { id, letter, sentAt, sources: ids.map((source) => ({ id: source, status })) };
}

type Seed = [LetterName, ageMs: number, Status];

const monthsOfBills = (months: number): Seed[] =>
  Array.from({ length: months }, (_, month): Seed[] => [
    ["payment", (month * 30 + 18) * DAY_MS, "read"],
    ["bill", (month * 30 + 38) * DAY_MS, "read"],
  ]).flat();

const SEEDS: Record<string, Seed[]> = {
  jane: [
    ["maintenance", MINUTE_MS, "sent"],
    ["signIn", 35 * MINUTE_MS, "sent"],
    ["travel", DAY_MS, "sent"],
    ["scams", 3 * DAY_MS, "read"],
    ["welcome", 5 * DAY_MS, "read"],
    ...monthsOfBills(10),
  ],
  nell: [],
};

const USUAL: Seed[] = [
  ["scams", 3 * DAY_MS, "read"],
  ["welcome", 12 * DAY_MS, "read"],
];

/** The newest first. */
export const inboxOf = defineShare(({ customer, now }: World) =>
  (SEEDS[customer.userId] ?? USUAL).map(([letter, ageMs, status], index) =>
    deliveryOf(`${customer.userId}-${index + 1}`, letter, now() - ageMs, status),
  ),
);

/** Unread while one of its sources is. */
export const statusOf = ({ sources }: Delivery): Status =>
  (["sent", "read"] as const).find((status) => sources.some((source) => source.status === status)) ??
  "delete";

export function wordsOf({ language, site, customer }: Call, { letter }: Delivery): Words {
  const words: Words = letters[letter][language];
  return { ...words, body: words.body.replace("{site}", site).replace("{name}", customer.firstName) };
}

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
