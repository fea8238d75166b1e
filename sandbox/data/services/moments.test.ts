/*
 * Guards against a doubled point in sentences that end with a time, since the Spanish time brings
 * a point of its own. For each language it builds one customer's call, collects texts from three
 * pages and checks them alike.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { own } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { worldOf } from "../../frame/world";
import { groupLabels } from "../device-groups/labels";
import { homesOf } from "../household/households";
import { welcomeMessagesOf } from "../overview/welcomeMessages";
import { freeSlotsOf } from "../support/slots";
import { troubleshootPage } from "../troubleshooting/tree";

it.each(["en", "es"] as const)("no sentence that ends with a time has two points: %s", (language) => {
  const world = own(worldOf(browserOf(undefined), "otto"));
  const call = {
    ...world,
    language,
    headers: { "native-tz": "America/Chicago" },
    query: {},
  } as unknown as Call;
  const home = own(homesOf(call)[0]);
  const booking = { ...call, query: { next: "book", slot: own(freeSlotsOf(call)[0]).id } };
  const texts = [
    own(welcomeMessagesOf(call)[0]).message,
    groupLabels(call, home).rgOfflineDesc,
    JSON.stringify(troubleshootPage(booking, { ban: home.ban })),
  ];
  for (const text of texts) {
    // A text without a time would pass the next check and prove nothing.
    expect(text).toMatch(/\d:\d\d/);
    // Asterisks may stand between the two points, so "p.m.**." fails just as "p.m.." does.
    expect(text).not.toMatch(/\.\**\./);
  }
});
