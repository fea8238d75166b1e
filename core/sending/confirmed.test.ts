/*
 * Plays a back end that lags behind its own yes. The first tests keep confirmed changes, hand
 * older and newer answers through withConfirmed and compare what a page would show, while the fake
 * clock tells whether askAgain is called. The later ones run sendOrLook beside such changes: both
 * go by the same thing, and a lagging answer must neither prove nor hide what became of a request.
 */
import { HttpError, mayHaveArrived, NotMade } from "@quarvel/core/network";
import { endSession } from "@quarvel/core/session";
import { type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { keepConfirmed, sendOrLook, withConfirmed } from ".";

/** Profiles of a home by name, and whether each is paused. */
type Home = Record<string, boolean>;

const reading = "home 1";
const askAgain = vi.fn();
/**
 * The change is noted before keepConfirmed first waits, so an answer can be read on the next line.
 * Its promise is not awaited, as it would hang on the fake clock.
 */
const keep = (change: Pick<Parameters<typeof keepConfirmed<Home>>[0], "isMade" | "lay">, thing = "Teens") =>
  void keepConfirmed<Home>({ thing, reading, askAgain, ...change });

const pause = (isPaused: boolean, name = "Teens") =>
  keep({ isMade: (home) => home[name] === isPaused, lay: (home) => ({ ...home, [name]: isPaused }) }, name);
const remove = (name: string) =>
  keep({
    isMade: (home) => !(name in home),
    lay: ({ [name]: _, ...others }) => others,
  });

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  // Kept changes belong to the session. Without its end, one test's pause would be laid over the
  // next test's answers.
  endSession();
  askAgain.mockReset();
  vi.useRealTimers();
});

it.each<{ what: string; change: () => void; answers: Home[]; shown: Home; asksLater: boolean }>([
  {
    what: "a pause that doesn't show yet",
    change: () => pause(true),
    answers: [{ Teens: false }],
    shown: { Teens: true },
    asksLater: true,
  },
  {
    what: "a pause that shows, and was ended elsewhere since",
    change: () => pause(true),
    answers: [{ Teens: true }, { Teens: false }],
    shown: { Teens: false },
    asksLater: false,
  },
  {
    what: "pause and resume, of which the back end has made the first",
    // The first answer fits the resume but is from before both changes, so both stay. The second
    // one shows the pause and ends it; the resume is still missing and is laid over it.
    change() {
      pause(true);
      pause(false);
    },
    answers: [{ Teens: false }, { Teens: true }],
    shown: { Teens: false },
    asksLater: true,
  },
  {
    what: "new and deleted at once, when the new one comes late",
    // An answer without the guests fits the removal, too, but must not end it: the profile turns
    // up in the next answer and has to be hidden there.
    change() {
      pause(false, "Guests");
      remove("Guests");
    },
    answers: [{ Teens: false }, { Teens: false, Guests: false }],
    shown: { Teens: false },
    asksLater: true,
  },
  {
    what: "a change of which the answer tells nothing, and one that shows",
    change() {
      // An undefined keeps the change laid over the answer but doesn't mark it as missing, so
      // nobody asks again for its sake.
      keep({ isMade: () => undefined, lay: (home) => ({ ...home, Kids: true }) }, "Kids");
      pause(true);
    },
    answers: [{ Teens: true }],
    shown: { Teens: true, Kids: true },
    asksLater: false,
  },
  {
    what: "two profiles, and another one that came meanwhile",
    change() {
      pause(true);
      pause(true, "Kids");
    },
    answers: [{ Teens: true, Kids: false, Tablets: false }],
    shown: { Teens: true, Kids: true, Tablets: false },
    asksLater: true,
  },
])("lays what was confirmed over older answers: $what", async ({ change, answers, shown, asksLater }) => {
  change();
  // The answers go through in their order, since each may end a change for those after it. Only
  // the last is compared.
  expect(answers.map((home) => withConfirmed(reading, home)).at(-1)).toEqual(shown);
  expect(withConfirmed("home 2", { Teens: false })).toEqual({ Teens: false });
  // The first pause of keepConfirmed, after which askAgain is called if the last answer lacked a
  // change.
  await vi.advanceTimersByTimeAsync(3000);
  expect(askAgain.mock.calls.length > 0).toBe(asksLater);
});

it("shows the second of two saves while the back end goes from one to the next, and then what others save", () => {
  const save = (name: string) =>
    void keepConfirmed<{ name: string }>({
      thing: "record",
      reading,
      askAgain,
      isMade: (record) => record.name === name,
      lay: (record) => ({ ...record, name }),
    });
  save("Ana");
  save("Anna");
  // "An" is from before both saves, "Ana" ends the first and "Anna" the second. Nothing is kept
  // after that, so "Annie" passes as it is.
  const shown = ["An", "Ana", "Anna", "Annie"].map((name) => withConfirmed(reading, { name }).name);
  expect(shown).toEqual(["Anna", "Anna", "Anna", "Annie"]);
});

it("asks four times at most, and believes the back end after two minutes", async () => {
  pause(true);
  const pages: Home[] = [];
  askAgain.mockImplementation(() => pages.push(withConfirmed(reading, { Teens: false })));
  // Marks the pause as missing. Without such an answer nobody would be asked again.
  withConfirmed(reading, { Teens: false });
  await vi.advanceTimersByTimeAsync(600_000);
  // The pauses end after 3, 12, 40 and 121 seconds. At the last one the 120 seconds are over, and
  // the answer is shown as it came.
  expect(pages).toEqual([{ Teens: true }, { Teens: true }, { Teens: true }, { Teens: false }]);
});

it("doesn't bring back an earlier change that counts for longer once the later one is over", async () => {
  const turn = (isOn: boolean, minutes: number) =>
    void keepConfirmed<boolean>({
      thing: "AutoPay",
      reading,
      minutes,
      isMade: (isTold) => isTold === isOn,
      lay: () => isOn,
    });
  turn(true, 60);
  turn(false, 2);
  // The later change is over by now, while the earlier one has 57 minutes left and would turn the
  // answer to true if it still counted.
  await vi.advanceTimersByTimeAsync(3 * TimeInMs.MINUTE);
  expect(withConfirmed(reading, false)).toBe(false);
});

it.each([
  { when: "just now", minutes: 0, isUnknown: true },
  { when: "hours ago, when nobody has looked since", minutes: 600, isUnknown: false },
])(
  "a lost resume that the home seems to show is in doubt: $isUnknown after a pause $when",
  async ({ minutes, isUnknown }) => {
    pause(true);
    // From here on "not paused" may be the state before the pause or a resume that worked. The
    // mark is still set after 600 minutes, but counts only as long as the change does.
    withConfirmed(reading, { Teens: false });
    await vi.advanceTimersByTimeAsync(minutes * TimeInMs.MINUTE);
    const [failure] = await sendOrLook({
      name: { thing: "Teens", wish: "resume" },
      send: async (): Promise<[HttpError, undefined]> => [new HttpError({ status: 503 }), undefined],
      look: async () => [undefined, { Teens: false }],
      isMade: (home: Home) => !home.Teens,
    });
    expect(!!failure && mayHaveArrived(failure)).toBe(isUnknown);
  },
);

it("lets the looks after a lost answer see the back end alone", async () => {
  pause(true);
  const pending = sendOrLook({
    name: { thing: "Teens", wish: "pause again" },
    send: async (): Promise<[HttpError, undefined]> => [new HttpError({ status: 503 }), undefined],
    // If the earlier pause were still laid over this answer, it would pass for the new one, and
    // the failed request would count as made.
    look: async () => [undefined, withConfirmed<Home>(reading, { Teens: false })],
    isMade: (home) => home.Teens,
  });
  expect((await pending)[0]).toBeInstanceOf(NotMade);
});

it.each<{ when: string; failure?: Error; hasLeft?: boolean; shown: Home }>([
  { when: "was made", shown: { Teens: true } },
  { when: "was refused", failure: new HttpError({ status: 409 }), shown: { Teens: false } },
  { when: "was made for a customer who has left since", hasLeft: true, shown: { Teens: false } },
])(
  "shows in an older answer what a change wished that $when: $shown",
  async ({ failure, hasLeft, shown }) => {
    void sendOrLook({
      name: { thing: "Teens", wish: "pause" },
      send: async (): Promise<ServiceResult<string>> => (failure ? [failure, undefined] : [undefined, "ok"]),
      look: async () => [undefined, { Teens: false }],
      isMade: (home: Home) => home.Teens,
      kept: { reading, lay: (home) => ({ ...home, Teens: true }) },
    });
    // The customer leaves while the answer is still on its way, so the yes must not be kept for
    // whoever comes next.
    if (hasLeft) endSession();
    await vi.advanceTimersByTimeAsync(0);
    expect(withConfirmed(reading, { Teens: false })).toEqual(shown);
  },
);
