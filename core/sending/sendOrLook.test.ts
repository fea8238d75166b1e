import { HttpError, mayHaveArrived, NotMade, NotSent } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { sendOrLook, settle } from ".";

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
function aDoor(steps: Step[], looks: Look[] = ["seen"], extra = {}) {
  const door = { isLocked: false, requests: 0, looks: 0 };
  const next = <Each>(list: Each[], turn: number) => list[Math.min(turn, list.length - 1)] as Each;
  return Object.assign(door, {
    async press(): Promise<string> {
      const pending = sendOrLook({
        name: { thing: "front door", wish: "lock" },
        async send(): Promise<Outcome> {
          const { makes = false, answer } = next(steps, door.requests++);
          door.isLocked ||= makes;
          return answer === "ok" ? [undefined, "ok"] : [answer, undefined];
        },
        async look(): Promise<ServiceResult<{ isLocked?: boolean }>> {
          const sight = next(looks, door.looks++);
          if (sight instanceof Error) return [sight, undefined];
          return [undefined, sight === "silent" ? {} : { isLocked: sight === "seen" && door.isLocked }];
        },
        isMade: ({ isLocked }) => isLocked,
        ...extra,
      });
      await vi.advanceTimersByTimeAsync(15_000);
      const [error] = await pending;
      if (!error) return "made";
      if (error instanceof NotMade) return "not made";
      return mayHaveArrived(error) ? "open" : error === refused ? "refused" : "not sent";
    },
  });
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  settle({ thing: "front door", wish: "" });
  vi.useRealTimers();
});

it.each<{
  when: string;
  step: Step;
  looks?: Look[];
  isSlow?: boolean;
  says: string;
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
  { when: "it may take longer", step: { answer: lost }, isSlow: true, says: "open", asks: 5 },
  { when: "a slow one broke", step: { answer: broken }, isSlow: true, says: "not made", asks: 1 },
  { when: "nobody can look", step: { answer: lost }, looks: [noLook], says: "open", asks: 5 },
  { when: "the looks don't tell", step: { answer: lost }, looks: ["silent"], says: "open", asks: 5 },
])("knows what became of a change when $when", async ({ step, looks, isSlow, says, asks }) => {
  const door = aDoor([step], looks, { isSlow });
  expect(await door.press()).toBe(says);
  expect(door.looks).toBe(asks);
});

const CUT_OFF = Array(5).fill(noLook);
it.each<{
  when: string;
  steps: Step[];
  looks: Look[];
  once?: boolean;
  isSlow?: boolean;
  says: string[];
  requests: number;
}>([
  {
    when: "it was made after the looks had given up",
    steps: [{ makes: true, answer: lost }],
    looks: [...CUT_OFF, "seen"],
    says: ["open", "made"],
    requests: 1,
  },
  {
    when: "the first try has done it, and the next look fails",
    steps: [{ makes: true, answer: lost }, { answer: refused }],
    looks: [...CUT_OFF, noLook, "seen"],
    says: ["open", "made"],
    requests: 2,
  },
  {
    when: "no look is ever answered",
    steps: [{ makes: true, answer: lost }, { answer: refused }],
    looks: [noLook],
    says: ["open", "open"],
    requests: 2,
  },
  {
    when: "no look is ever answered, and a second request would make it twice",
    steps: [{ makes: true, answer: lost }],
    looks: [noLook],
    once: true,
    says: ["open", "open"],
    requests: 1,
  },
  {
    when: "the back end is still at work on the first, and a second request would make it twice",
    steps: [{ makes: true, answer: lost }],
    looks: [...Array(7).fill("early"), "seen"],
    once: true,
    isSlow: true,
    says: ["open", "made"],
    requests: 1,
  },
  {
    when: "the connection has gone since",
    steps: [{ makes: true, answer: lost }, { answer: new NotSent() }],
    looks: [noLook],
    says: ["open", "open"],
    requests: 2,
  },
  {
    when: "it is refused for a reason of its own",
    steps: [{ answer: lost }, { answer: refused }],
    looks: ["seen"],
    says: ["not made", "refused"],
    requests: 2,
  },
])(
  "makes nothing twice at the next try when $when",
  async ({ steps, looks, once, isSlow, says, requests }) => {
    const door = aDoor(steps, looks, { once, isSlow });
    expect([await door.press(), await door.press()]).toEqual(says);
    expect(door.requests).toBe(requests);
  },
);

it("takes a wish for a new one once another was confirmed of the same thing", async () => {
  const door = aDoor([{ answer: lost }, { makes: true, answer: "ok" }], [noLook], { once: true });
  expect(await door.press()).toBe("open");
  const unlock = { name: { thing: "front door", wish: "unlock" }, look: vi.fn(), isMade: () => true };
  await sendOrLook({ ...unlock, send: async (): Promise<Outcome> => [undefined, "ok"] });
  expect(await door.press()).toBe("made");
});

it("compares with what was known before the first try", async () => {
  const notes = ["Hello"];
  let isOffline = true;
  const send = vi.fn(async (): Promise<Outcome> => {
    notes.push("Any news?");
    return [lost, undefined];
  });
  const press = async () => {
    const pending = sendOrLook({
      name: { thing: "front door", wish: "note" },
      before: notes.length,
      send,
      look: async (): Promise<ServiceResult<string[]>> =>
        isOffline ? [noLook, undefined] : [undefined, notes],
      isMade: (seen, before) => seen.length > before,
      once: true,
    });
    await vi.advanceTimersByTimeAsync(10_000);
    return pending;
  };
  await press();
  isOffline = false;
  expect(await press()).toEqual([undefined, notes]);
  expect(send).toHaveBeenCalledTimes(1);
});

it("sends one request for two presses, as from a page that was left and opened again", async () => {
  const door = aDoor([{ makes: true, answer: lost }]);
  expect(await Promise.all([door.press(), door.press()])).toEqual(["made", "made"]);
  expect(door.requests).toBe(1);
});
