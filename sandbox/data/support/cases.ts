/*
 * Keeps the support cases of a customer and changes them. casesOf holds the list; openCase, reply
 * and fillUpActivities alter it or its cases in place, and the other functions only read. Time
 * drives the rest: an activity or a closing date counts once the clock has reached it, so a case
 * changes state without a further write.
 */
import { SECOND_MS } from "../../frame/clock";
import { own } from "../../frame/guards";
import type { Localized } from "../../frame/language";
import { defineShare, type World } from "../../frame/world";
import type { Account } from "../customers";
import type { Case, CaseActivity } from "./caseModel";
import { janesCases } from "./janesCases";

/** The notes and files of the customer that one case takes. */
const MESSAGE_LIMIT = 10;
const AGENT_ANSWERS_AFTER_MS = 4 * SECOND_MS;

/** Newest first. */
export const casesOf = defineShare(({ customer, now }): Case[] =>
  customer.userId === "jane" ? janesCases(now(), MESSAGE_LIMIT) : [],
);

/** One of the customer's cases; 403 for any other number. */
export const caseOf = (world: World, caseNumber: string): Case =>
  own(casesOf(world).find((found) => found.caseNumber === caseNumber));

/** Those that the clock has reached, oldest first. */
export const pastActivities = ({ now }: World, { activities }: Case): CaseActivity[] =>
  activities.filter(({ at }) => at <= now());

/**
 * A closing date ahead doesn't count yet, and a closed case stays closed whatever its last
 * activity. Otherwise only the latest visible activity decides, so a reply by the customer ends
 * the waiting.
 */
export function caseState(world: World, found: Case) {
  if (found.closedAt !== undefined && found.closedAt <= world.now()) return "closed";
  return pastActivities(world, found).at(-1)?.kind === "infoNeeded" ? "waitsForCustomer" : "open";
}

/**
 * Agents' entries don't use up the limit.
 */
export const isAtMessageLimit = ({ activities }: Case) =>
  activities.filter(({ kind }) => kind === "customerNote").length >= MESSAGE_LIMIT;

/**
 * A customer's own words aren't translated, so both languages get the same text.
 */
export const asWritten = (words: string): Localized => ({ en: words, es: words });

const AGENTS_ANSWER = {
  en: "Thanks, we have it. We'll write here as soon as we know more.",
  es: "Gracias, lo recibimos. Te escribiremos aquí en cuanto sepamos más.",
};

/** The agent answers once, shortly after the customer's last word. */
export function reply(world: World, found: Case, note: string, fileName?: string): void {
  const at = world.now();
  // Keeping only past activities drops an answer that is still due. With notes at 0 and 3 seconds,
  // the answer due at 4 is replaced by one at 7.
  found.activities = [
    ...pastActivities(world, found),
    { kind: "customerNote", at, text: asWritten(note), fileName },
    { kind: "agentAnswer", at: at + AGENT_ANSWERS_AFTER_MS, text: AGENTS_ANSWER },
  ];
}

export function openCase(world: World, opened: Omit<Case, "caseNumber" | "openedAt">): Case {
  const cases = casesOf(world);
  // Numbers grow with the list: the first case of an empty list is CM2050301, and with four cases
  // the next is CM2050369. They stay unique as long as cases aren't removed.
  const made = { ...opened, caseNumber: `CM${2_050_301 + cases.length * 17}`, openedAt: world.now() };
  cases.unshift(made);
  return made;
}

/** Gives the account's newest case a timeline of this length. */
export function fillUpActivities(world: World, { ban }: Account, count: number): void {
  const found = own(casesOf(world).find((each) => each.ban === ban));
  // Never negative, so a longer timeline isn't cut. The fillers carry the opening time and go in
  // front, which keeps the oldest first.
  const missing = Math.max(count - found.activities.length, 0);
  const answer: CaseActivity = { kind: "agentAnswer", at: found.openedAt, text: AGENTS_ANSWER };
  found.activities.unshift(...Array.from({ length: missing }, () => answer));
}
