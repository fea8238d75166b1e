/*
 * Checks how time, pauses, blocks, outages and usage show up in what a customer sees of a home.
 * Each visit opens a world in a new browser with a clock that stands still until a test moves it,
 * so limits can be tested to the millisecond. Tests change the stored home through the functions
 * in changes, or directly, and then read the views again. The usage tests compare different ways
 * of cutting up the same traffic.
 */
import { parseMinuteOfDay } from "@quarvel/core/utils/pure";
import type { Schedule } from "@quarvel/features/home-network/names";
import { describe, expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { MINUTE_MS } from "../../frame/clock";
import { flagChoiceOf } from "../../frame/flagChoice";
import { own } from "../../frame/guards";
import { worldOf } from "../../frame/world";
import { cycleOf } from "../wireless/usage";
import { pause, reboot, setBlocked, setMembers } from "./changes";
import { homesOf, ownDevice, profilesOf } from "./households";
import { billCycles, lastDays, lastHours } from "./periods";
import { covers, serviceStateOf } from "./status";
import { CENTRAL_TIME } from "./timeZones";
import { bytesOf, trafficIn, usageRecord } from "./usage";
import { cellularDevices, networkDevices } from "./views";

/**
 * `shown` builds the view anew at each call, so it reflects changes and the moved clock, while
 * `stored` gives the device to be changed. The default moment is 1:20 PM on a Tuesday in Chicago.
 */
function visit(userId: string, zone = "America/Chicago", at = "2027-03-16T18:20:00Z") {
  const clock = { at: Date.parse(at) };
  const browser = browserOf(undefined);
  flagChoiceOf(browser).set = "new";
  const world = own(worldOf(browser, userId));
  // `now` reads the clock object at each call; a copied number would not follow when a test moves
  // `clock.at`.
  const call = { ...world, now: () => clock.at, language: "en" as const, headers: { "native-tz": zone } };
  const home = own(homesOf(call)[0]);
  const shown = (name: string) => own(networkDevices(call, home).find((device) => device.name === name));
  return { call, clock, home, shown, stored: (name: string) => ownDevice(call, shown(name).macId) };
}

describe("a status", () => {
  it("is the first of suspended, blocked, paused and downtime that holds", () => {
    const { call, clock, home, shown, stored } = visit("jane");
    expect(shown("Slate 8").status).toBe("ScheduledPause");
    // The pause is set on the profile, not the device, and still shows on the device that belongs
    // to it.
    pause(call, own(home.profiles[1]), 30);
    expect(shown("Slate 8")).toMatchObject({ status: "Paused", pausedUntil: clock.at + 30 * MINUTE_MS });
    // This lands exactly on `pausedUntil`, so it also checks that a pause is over at that very
    // moment and the downtime shows again.
    clock.at += 30 * MINUTE_MS;
    expect(shown("Slate 8").status).toBe("ScheduledPause");
    setBlocked(stored("Slate 8"), true);
    expect(shown("Slate 8").status).toBe("Blocked");
    // The block is still in place here, so this shows that a suspended account outranks it.
    own(call.customer.accounts.find(({ ban }) => ban === home.ban)).status = "suspended";
    expect(shown("Slate 8").status).toBe("Suspended");
  });

  it.each([
    { set: "legacy", status: "Active" },
    { set: "new", status: "ScheduledPause" },
    { set: "newest", status: "Active" },
  ] as const)("knows no profile's downtime that its customer can't end: $set", ({ set, status }) => {
    const { call, shown } = visit("jane");
    // The set is changed after the world was made, and the view still follows it, since the choice
    // is read when the status is worked out.
    flagChoiceOf(call.browser).set = set;
    expect(shown("Slate 8").status).toBe(status);
  });

  it("is active after a block that ended a pause", () => {
    const { shown, stored } = visit("jane");
    // Blocking clears `pausedUntil`, so lifting the block leaves no earlier pause to come back.
    setBlocked(stored("Bedroom TV"), true);
    setBlocked(stored("Bedroom TV"), false);
    expect(shown("Bedroom TV").status).toBe("Active");
  });

  it("follows a line into another profile", () => {
    const { call, home } = visit("jane");
    const kids = own(home.profiles[1]);
    // setMembers takes the line out of the other profiles before writing it into this one, so the
    // downtime it then shows can only come from the new profile.
    setMembers(kids, { devices: [], mobilityDevices: [call.customer.ctn] }, profilesOf(call));
    expect(cellularDevices(call)[0]).toMatchObject({ profileId: kids.id, status: "ScheduledPause" });
  });

  // The night belongs to the day it starts on: from Saturday 9:30 PM to Sunday 6:30 AM. The two
  // times are spelled differently, so both spellings have to be understood.
  const night: Schedule = { days: ["Sat"], startTime: "9:30pm", endTime: "6:30 a.m." };
  // The start counts and the end does not. Saturday at 3:00 would belong to Friday's night, which
  // is not listed, and 21:45 at -05:00 is only 20:45 in Central time.
  it.each([
    { when: "a minute before it starts", at: "2027-01-09T21:29-06:00", isDown: false },
    { when: "when it starts", at: "2027-01-09T21:30-06:00", isDown: true },
    { when: "after midnight, in the next week", at: "2027-01-10T06:29-06:00", isDown: true },
    { when: "when it ends", at: "2027-01-10T06:30-06:00", isDown: false },
    { when: "in the morning of its own day", at: "2027-01-09T03:00-06:00", isDown: false },
    { when: "at that time in another zone", at: "2027-01-09T21:45-05:00", isDown: false },
  ])("knows a night's downtime $when", ({ at, isDown }) => {
    expect(covers(night, Date.parse(at), CENTRAL_TIME)).toBe(isDown);
  });

  // Minutes since midnight: 9:30 PM is 21 × 60 + 30 = 1290, and 12:05 AM is 5. An hour of 13 with
  // "pm" gives undefined, not a guess.
  it.each([
    ["9:30 PM", 1290],
    ["21:30", 1290],
    ["12:05am", 5],
    ["12:05 p.m.", 725],
    ["13:00pm", undefined],
  ])("reads the time %s", (text, minute) => expect(parseMinuteOfDay(text)).toBe(minute));
});

it("takes an extender's devices offline while it reboots, and everything in an outage", () => {
  const { call, clock, home, shown } = visit("jane");
  reboot(call, own(home.extenders[0]));
  expect([shown("Game console").online, shown("Work laptop").online]).toEqual([false, true]);
  // A reboot lasts 20 seconds, and at exactly that moment the extender's devices are back.
  clock.at += 20_000;
  expect(shown("Game console").online).toBe(true);

  const otto = visit("otto");
  const state = () => [serviceStateOf(otto.call, own(homesOf(otto.call)[0])), otto.shown("Laptop").online];
  expect(state()).toEqual(["outage", false]);
  // An outage is over at its expected end, not after it.
  otto.clock.at = own(otto.home.site.outage).expectedEndAt;
  expect(state()).toEqual(["active", true]);
});

describe("usage", () => {
  // Los Angeles loses an hour on March 14, hence 23. The last day runs up to now with the hour in
  // progress counted whole: 11:20 there gives 12, and 7:20 the next morning in Auckland gives 8.
  it.each([
    { zone: "America/Los_Angeles", today: "2027-03-16", hours: [24, 24, 24, 24, 23, 24, 12] },
    { zone: "Pacific/Auckland", today: "2027-03-17", hours: [24, 24, 24, 24, 24, 24, 8] },
  ])("is cut into the days of $zone", ({ zone, today, hours }) => {
    const days = lastDays(visit("jane", zone).call, 7);
    expect(days.map(({ from, to }) => to - from)).toEqual(hours);
    // The label is the local calendar day written as midnight UTC, whatever the zone.
    expect(days.at(-1)?.date).toBe(`${today}T00:00:00.000Z`);
  });

  it("adds up from devices and hours to days and the bill cycle", () => {
    const { call, home } = visit("jane");
    // The last of the three cycles is the one in progress.
    const cycle = own(billCycles(call, cycleOf(call, own(call.customer.accounts[1])).firstDay, 3).at(-1));
    const total = bytesOf(trafficIn(home.devices, cycle));
    const sum = (records: { actualValue: number }[]) =>
      records.reduce((all, one) => all + one.actualValue, 0);
    // The 31 days cover the longest month; those before the cycle are dropped by comparing dates
    // as ISO strings.
    const days = lastDays(call, 31).filter(({ date }) => date >= cycle.date);
    const hours = lastHours(call, cycle.to - cycle.from).flatMap((hour) =>
      home.devices.map((device) => usageRecord([device], hour, "MB")),
    );

    // Without this, the equalities below would also hold if there were no traffic at all.
    expect(total).toBeGreaterThan(0);
    // The sums match exactly although one asks for GB and the other for MB, so `actualValue` must
    // not depend on the unit or be rounded to it.
    expect(sum(days.map((day) => usageRecord(home.devices, day, "GB")))).toBe(total);
    expect(sum(hours)).toBe(total);
  });

  it("is nothing for a device that has left", () => {
    expect(visit("jane").shown("Printer").dataUsage24h).toBe("0 B");
  });
});
