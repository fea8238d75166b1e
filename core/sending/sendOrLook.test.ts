/*
 * Checks what sendOrLook tells the customer after a lost or failed answer, and that trying again
 * makes nothing twice. A scripted back end with one door decides for each request whether it takes
 * effect and what is heard of it, and for each look what it shows. A press is one try by the
 * customer; several presses on one door show what sendOrLook remembers of a thing between calls.
 * Both the words for the outcome and the numbers of requests and looks are compared.
 */
import { HttpError, mayHaveArrived, NotMade, NotSent } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { sendOrLook, settle } from ".";

/**
 * After this answer the request may still arrive, so the looks go on for five seconds. After the
 * 503 below it has ended, and one answered look is enough.
 */
const lost = new HttpError({ status: 504 });
const broken = new HttpError({ status: 503 });
const refused = new HttpError({ status: 409 });
const noLook = new Error("no answer");

type Outcome = ServiceResult<string, unknown>;
/** What the back end does with a request, and what the customer's app hears of it. */
type Step = { makes?: boolean; answer: "ok" | Error };

/** What a look shows: the door as it is, as it was before the request, or nothing of it. */
type Look = "seen" | "early" | "silent" | Error;

/** A back end with one door: `steps` is what becomes of each request, `looks` of each look; the last one repeats. */
function aDoor(steps: Step[], looks: Look[] = ["seen"], extra = {}, onMade = () => {}) {
  const door = { isLocked: false, requests: 0, looks: 0 };
  // Past its end a list stays at its last item: with one step, the third request gets that step
  // again.
  const next = <Each>(list: Each[], turn: number) => list[Math.min(turn, list.length - 1)] as Each;
  // Adds the method to the same object that the counts are kept in, so that a test reads the live
  // numbers. A copy would stay at 0.
  return Object.assign(door, {
    async press(): Promise<string> {
      const pending = sendOrLook({
        name: { thing: "front door", wish: "lock" },
        async send(): Promise<Outcome> {
          const { makes = false, answer } = next(steps, door.requests++);
          // Whether a request takes effect is independent of its answer: a door can be locked
          // though the customer hears of a 504.
          if (makes) {
            door.isLocked = true;
            onMade();
          }
          return answer === "ok" ? [undefined, "ok"] : [answer, undefined];
        },
        async look(): Promise<ServiceResult<{ isLocked?: boolean }>> {
          const sight = next(looks, door.looks++);
          if (sight instanceof Error) return [sight, undefined];
          // An "early" look shows the door open even if it is locked by now. A "silent" one lacks
          // the field, so isMade gives undefined, which is no answer rather than a no.
          return [undefined, sight === "silent" ? {} : { isLocked: sight === "seen" && door.isLocked }];
        },
        isMade: ({ isLocked }) => isLocked,
        ...extra,
      });
      // Moves the clock before the outcome is awaited, since the looks wait on timers. Fifteen
      // seconds are more than the five that looking may take, with room for a look before the
      // sending and those after it.
      await vi.advanceTimersByTimeAsync(15_000);
      const [error] = await pending;
      if (!error) return "made";
      if (error instanceof NotMade) return "not made";
      // Compared by identity: a refusal has to come through as the very error that the back end
      // gave.
      return mayHaveArrived(error) ? "unknown" : error === refused ? "refused" : "not sent";
    },
  });
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  // A try with an open end is remembered beyond its call. It is settled here, or the next test's
  // first press would be taken for a second one.
  settle({ thing: "front door", wish: "" });
  vi.useRealTimers();
});

it.each<{
  when: string;
  step: Step;
  looks?: Look[];
  isSlow?: boolean;
  says: string;
  /**
   * The number of looks. Five means one each second, at 0 to 4, until the time is up. One means
   * that the first answered look was enough.
   */
  asks: number;
}>([
  { when: "the answer came", step: { makes: true, answer: "ok" }, says: "made", asks: 0 },
  { when: "it was refused", step: { answer: refused }, says: "refused", asks: 0 },
  { when: "there was no connection", step: { answer: new NotSent() }, says: "not sent", asks: 0 },
  { when: "the answer was lost", step: { makes: true, answer: lost }, says: "made", asks: 1 },
  {
    when: "the answer was lost and so was the first look",
    step: { makes: true, answer: lost },
    looks: [noLook, "seen"],
    says: "made",
    asks: 2,
  },
  { when: "it never arrived", step: { answer: lost }, says: "not made", asks: 5 },
  { when: "the back end broke", step: { answer: broken }, says: "not made", asks: 1 },
  { when: "it may take longer", step: { answer: lost }, isSlow: true, says: "unknown", asks: 5 },
  { when: "a slow one broke", step: { answer: broken }, isSlow: true, says: "not made", asks: 1 },
  { when: "nobody can look", step: { answer: lost }, looks: [noLook], says: "unknown", asks: 5 },
  { when: "the looks don't tell", step: { answer: lost }, looks: ["silent"], says: "unknown", asks: 5 },
])("knows what became of a change when $when", async ({ step, looks, isSlow, says, asks }) => {
  const door = aDoor([step], looks, { isSlow });
  expect(await door.press()).toBe(says);
  expect(door.looks).toBe(asks);
});

it.each([
  { when: "it was made", answer: "ok" as const, renewals: 0 },
  { when: "another phone was faster", answer: refused, renewals: 1 },
  { when: "it was refused as wrong", answer: new HttpError({ status: 400 }), renewals: 0 },
  { when: "nobody can tell", answer: lost, renewals: 1 },
])("has what shows the thing ask anew after a failure that leaves it open: $when", async (row) => {
  // Anew after a 409, which says that the thing is no longer as shown, and after an open end, but
  // neither after a success nor after a 400, which leaves the thing as it was.
  const renew = vi.fn();
  await aDoor([{ answer: row.answer }], [noLook], { renew }).press();
  expect(renew).toHaveBeenCalledTimes(row.renewals);
});

/**
 * Uses up the five looks of a first press after a lost answer. What follows in a list is then for
 * the second press, beginning with its look before anything is sent.
 */
const CUT_OFF = Array(5).fill(noLook);
it.each<{
  when: string;
  steps: Step[];
  looks: Look[];
  /**
   * With this a request that may still take effect is not followed by a second one, even if no
   * look can be had. Without it the second goes out, and its refusal may then be the work of the
   * first.
   */
  once?: boolean;
  isSlow?: boolean;
  says: string[];
  requests: number;
}>([
  {
    when: "it was made after the looks had given up",
    steps: [{ makes: true, answer: lost }],
    looks: [...CUT_OFF, "seen"],
    says: ["unknown", "made"],
    requests: 1,
  },
  {
    when: "the first try has done it, and the next look fails",
    steps: [{ makes: true, answer: lost }, { answer: refused }],
    looks: [...CUT_OFF, noLook, "seen"],
    says: ["unknown", "made"],
    requests: 2,
  },
  {
    when: "no look is ever answered",
    steps: [{ makes: true, answer: lost }, { answer: refused }],
    looks: [noLook],
    says: ["unknown", "unknown"],
    requests: 2,
  },
  {
    when: "no look is ever answered, and a second request would make it twice",
    steps: [{ makes: true, answer: lost }],
    looks: [noLook],
    once: true,
    says: ["unknown", "unknown"],
    requests: 1,
  },
  {
    when: "no look is answered any more, and the first may still come",
    steps: [{ answer: lost }],
    looks: [...Array(5).fill("seen"), noLook],
    once: true,
    says: ["not made", "unknown"],
    requests: 1,
  },
  {
    when: "no look is answered any more, and the first had ended",
    steps: [{ answer: broken }, { makes: true, answer: "ok" }],
    looks: ["seen", noLook],
    once: true,
    says: ["not made", "made"],
    requests: 2,
  },
  {
    when: "the back end is still at work on the first, and a second request would make it twice",
    steps: [{ makes: true, answer: lost }],
    looks: [...Array(7).fill("early"), "seen"],
    once: true,
    isSlow: true,
    says: ["unknown", "made"],
    requests: 1,
  },
  {
    when: "the connection has gone since",
    steps: [{ makes: true, answer: lost }, { answer: new NotSent() }],
    looks: [noLook],
    says: ["unknown", "unknown"],
    requests: 2,
  },
  {
    when: "the connection has gone since the first was seen not to be made",
    steps: [{ answer: broken }, { answer: new NotSent() }],
    looks: ["seen", noLook],
    says: ["not made", "not sent"],
    requests: 2,
  },
  {
    when: "it is refused for a reason of its own",
    steps: [{ answer: lost }, { answer: refused }],
    looks: ["seen"],
    says: ["not made", "refused"],
    requests: 2,
  },
  ...[broken, refused].map((answer) => ({
    when: `the first has made a part of it, the next ends with ${answer.response.status}, and no look is answered any more`,
    steps: [{ makes: true, answer: lost }, { answer }],
    looks: [...CUT_OFF, "early", "early", noLook] satisfies Look[],
    once: true,
    says: ["unknown", answer === broken ? "not made" : "refused", "unknown"],
    requests: 2,
  })),
])(
  "makes nothing twice at the next try when $when",
  async ({ steps, looks, once, isSlow, says, requests }) => {
    const door = aDoor(steps, looks, { once, isSlow });
    const said: string[] = [];
    // Each press is a new call that shares only the door and the name of the change with the one
    // before. The counts of steps and looks run on from press to press.
    while (said.length < says.length) said.push(await door.press());
    expect(said).toEqual(says);
    expect(door.requests).toBe(requests);
  },
);

it("takes a wish for a new one once another was confirmed of the same thing", async () => {
  const door = aDoor([{ answer: lost }, { makes: true, answer: "ok" }], [noLook], { once: true });
  expect(await door.press()).toBe("unknown");
  // Another wish for the same thing. Its yes ends the doubt about the lock, so the next press
  // sends at once; otherwise it would stay "unknown" without a second request.
  const unlock = { name: { thing: "front door", wish: "unlock" }, look: vi.fn(), isMade: () => true };
  await sendOrLook({ ...unlock, send: async (): Promise<Outcome> => [undefined, "ok"] });
  expect(await door.press()).toBe("made");
});

/** A visit on Thursday that is wished for Friday. Its summary tells when it is, in words that nobody can foresee. */
it.each<{
  when: string;
  first: Step;
  looks?: Look[];
  meanwhile?: string;
  second: Step;
  says: string[];
  day: string;
}>([
  {
    when: "it was moved elsewhere after a failed try",
    first: { answer: broken },
    meanwhile: "Monday",
    second: { makes: true, answer: "ok" },
    says: ["not made", "made"],
    day: "Friday",
  },
  {
    when: "it was moved elsewhere, and the next try fails, too",
    first: { answer: broken },
    meanwhile: "Monday",
    second: { answer: broken },
    says: ["not made", "not made"],
    day: "Monday",
  },
  {
    when: "the first try never arrived, and it was moved elsewhere",
    first: { answer: lost },
    meanwhile: "Monday",
    second: { makes: true, answer: lost },
    says: ["not made", "made"],
    day: "Friday",
  },
  {
    when: "the first try has moved it, and nobody heard",
    first: { makes: true, answer: lost },
    looks: CUT_OFF,
    second: { makes: true, answer: "ok" },
    says: ["unknown", "made"],
    day: "Friday",
  },
  {
    when: "the first try has moved it, and the next is refused",
    first: { makes: true, answer: lost },
    looks: CUT_OFF,
    second: { answer: refused },
    says: ["unknown", "unknown"],
    day: "Friday",
  },
  {
    when: "the first try has moved it, and the next answer is lost as well",
    first: { makes: true, answer: lost },
    looks: CUT_OFF,
    second: { answer: lost },
    says: ["unknown", "unknown"],
    day: "Friday",
  },
  {
    when: "it was moved elsewhere after a failed try, and the next is refused",
    first: { answer: broken },
    meanwhile: "Monday",
    second: { answer: refused },
    says: ["not made", "refused"],
    day: "Monday",
  },
  {
    when: "the time was taken by others",
    first: { answer: broken },
    second: { answer: refused },
    says: ["not made", "refused"],
    day: "Thursday",
  },
])(
  "doesn't take another change for the wished one when $when",
  async ({ first, looks = [], meanwhile, second, says, day }) => {
    // A request that takes effect moves this one object to Friday, so what is to be compared later
    // has to be copied from it.
    const visit = { day: "Thursday" };
    const summary = {
      before: { ...visit },
      look: async (): Promise<ServiceResult<typeof visit>> =>
        door.looks++ < looks.length ? [noLook, undefined] : [undefined, { ...visit }],
      // Tells only that the day has changed, not that it is the wished one: against Thursday, a
      // move to Monday looks just like a success.
      isMade: (now: typeof visit, before?: typeof visit) => before && now.day !== before.day,
    };
    // The look of the summary replaces the door's own and counts for itself. It reads the door
    // only when called, by which time this line has run.
    const door = aDoor([first, second], [], summary, () => {
      visit.day = "Friday";
    });
    const firstSays = await door.press();
    // Happens between the two tries, so the second must not be judged by the day from before the
    // first.
    visit.day = meanwhile ?? visit.day;
    expect([firstSays, await door.press()]).toEqual(says);
    expect(visit.day).toBe(day);
    // A changed day before the second try proves nothing, so the wish is sent again in each row,
    // also where the first try had already moved the visit.
    expect(door.requests).toBe(2);
  },
);

it("knows what is new by the list before the first try, and sends it once, also if that list is down since", async () => {
  const notes = ["Hello"];
  const send = vi.fn(async (): Promise<Outcome> => {
    // The note arrives, but the answer is lost, so only the longer list can tell of it.
    notes.push("Any news?");
    return [lost, undefined];
  });
  const press = async (known?: string[]) => {
    const pending = sendOrLook({
      name: { thing: "front door", wish: "note" },
      before: known,
      send,
      look: async (): Promise<ServiceResult<string[]>> =>
        isOffline ? [noLook, undefined] : [undefined, notes],
      // Without a list from before there is nothing to compare with, and the look doesn't tell.
      isMade: (seen, before) => before && seen.length > before.length,
      // The new note stands right after the known ones: with one known, it is the item at index 1.
      answerOf: (seen, before) => seen[before?.length ?? 0],
      once: !!known,
    });
    await vi.advanceTimersByTimeAsync(10_000);
    return pending;
  };
  let isOffline = true;
  // A copy, because sending adds to the list itself; the same array would grow along and never
  // look shorter.
  await press([...notes]);
  // Comes without a list and without once, as from a page that could not load. The first try still
  // counts, so nothing is sent, and its error is given again.
  expect(await press()).toEqual([lost, undefined]);
  isOffline = false;
  // The list handed in now has both notes. Compared with it nothing would be new, 2 against 2, and
  // the note would go out twice. The one from before the first try has a single note, so the
  // second is found.
  expect(await press([...notes])).toEqual([undefined, "Any news?"]);
  expect(send).toHaveBeenCalledTimes(1);
});

it("sends one request for two presses, as from a page that was left and opened again", async () => {
  const door = aDoor([{ makes: true, answer: lost }]);
  // Both presses begin before either has an answer, and both must hear the outcome of the one
  // request.
  expect(await Promise.all([door.press(), door.press()])).toEqual(["made", "made"]);
  expect(door.requests).toBe(1);
});
