import { HttpError } from "@quarvel/core/network";
import { delay } from "@quarvel/core/utils/pure";
import { BehaviorSubject } from "rxjs";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { SessionExpirationHandler } from "./SessionExpirationHandler";

const NIGHT_MS = 9 * 3_600_000;
const refreshSession = vi.fn<() => Promise<boolean>>();
let sessionBeganAt = 0;
const onExpired = vi.fn(async () => {
  sessionBeganAt = Date.now();
});
const isOnSite = vi.fn(() => false);
const isTyping = new BehaviorSubject(false);
let session: SessionExpirationHandler;

beforeEach(() => {
  vi.useFakeTimers();
  refreshSession.mockReset().mockResolvedValue(true);
  onExpired.mockClear();
  sessionBeganAt = 0;
  session = new SessionExpirationHandler({
    isLoggedIn: () => true,
    isOnSite,
    isTyping$: isTyping,
    refreshSession,
    onExpired,
    sessionBeganAt: () => sessionBeganAt,
  });
});
afterEach(() => void vi.useRealTimers());

function comeBackAfter(awayMs: number): Promise<boolean> {
  session.sessionsManagerEventListener("background");
  vi.advanceTimersByTime(awayMs);
  session.sessionsManagerEventListener("active");
  return session.checkSession();
}

it("a session that ended over night is renewed once there is a connection", async () => {
  refreshSession.mockRejectedValue(new Error("no connection"));
  expect(await comeBackAfter(NIGHT_MS)).toBe(false);
  // Whoever waits for the check must not wait for a connection.
  await session.sessionCheckPromise;
  expect(onExpired).not.toHaveBeenCalled();
  refreshSession.mockResolvedValue(false);
  expect(await comeBackAfter(5000)).toBe(true);
  expect(onExpired).toHaveBeenCalledOnce();
});

it("an answer ends the absence that it was asked for, and none that has begun since", async () => {
  const answer = Promise.withResolvers<boolean>();
  refreshSession.mockReturnValueOnce(answer.promise);
  const first = comeBackAfter(NIGHT_MS);
  await vi.waitFor(() => expect(refreshSession).toHaveBeenCalled());
  vi.advanceTimersByTime(1000);
  const second = comeBackAfter(NIGHT_MS);
  answer.resolve(true);
  expect(await first).toBe(false);
  expect(await second).toBe(true);
  expect(refreshSession).toHaveBeenCalledTimes(2);
});

it("a back end that fails has answered: pages load, and nobody is asked again or signed out", async () => {
  refreshSession.mockRejectedValue(new HttpError({ status: 503 }));
  expect(await comeBackAfter(NIGHT_MS)).toBe(true);
  expect(await session.checkSession()).toBe(true);
  expect(refreshSession).toHaveBeenCalledOnce();
  expect(onExpired).not.toHaveBeenCalled();
});

it("a refusal behind a page of the site waits until that is closed, with the card that was typed there", async () => {
  refreshSession.mockResolvedValue(false);
  isOnSite.mockReturnValueOnce(true);
  void session.onRefusal(Date.now());
  await session.checkSession();
  expect(onExpired).not.toHaveBeenCalled();
  void session.onRefusal(Date.now());
  await session.checkSession();
  expect(onExpired).toHaveBeenCalledOnce();
});

it("a refusal while the back end fails asks again at the next one, and that is sent again", async () => {
  refreshSession.mockRejectedValueOnce(new HttpError({ status: 503 }));
  expect(await session.onRefusal(Date.now() - 1)).toBe(false);
  refreshSession.mockResolvedValueOnce(false);
  expect(await session.onRefusal(Date.now() - 1)).toBe(true);
});

describe("a refusal", () => {
  const SECOND = 1000;
  const refuse = (url = "/usage") => session.onRefusal(Date.now() - 1, false, url);

  it.each([
    { after: "the session was renewed", holds: false, waitMs: 30 * SECOND, questions: 2 },
    { after: "the session was renewed a moment ago", holds: false, waitMs: 5 * SECOND, questions: 1 },
    {
      after: "it was refused in the new session, too",
      holds: false,
      isRepeated: true,
      waitMs: 30 * SECOND,
      questions: 1,
    },
    {
      after: "another page was refused in the new session, too",
      holds: false,
      isRepeated: true,
      url: "/bill",
      waitMs: 30 * SECOND,
      questions: 2,
    },
    { after: "the back end has said that the session holds", holds: true, waitMs: 30 * SECOND, questions: 1 },
    { after: "it has said so long ago", holds: true, waitMs: 301 * SECOND, questions: 2 },
    { after: "it has said so of another page", holds: true, url: "/bill", waitMs: 30 * SECOND, questions: 2 },
    { after: "it has just said so", holds: true, url: "/bill", waitMs: 5 * SECOND, questions: 1 },
  ])("asks $questions times about the session, the second time after $after", async (row) => {
    refreshSession.mockResolvedValue(row.holds);
    expect(await refuse()).toBe(!row.holds);
    if (row.isRepeated) expect(await session.onRefusal(Date.now(), true, "/usage")).toBe(false);
    vi.advanceTimersByTime(row.waitMs);
    await refuse(row.url);
    expect(refreshSession).toHaveBeenCalledTimes(row.questions);
  });

  it.each([
    { typesFor: 0, takes: 9, isRenewed: true },
    { typesFor: 0, takes: 11, isRenewed: false },
    { typesFor: 40, takes: 9, isRenewed: true },
    { typesFor: 40, takes: 11, isRenewed: false },
    // By then a payment may have been made elsewhere.
    { typesFor: 121, takes: 1, isRenewed: false },
  ])(
    "waits for a renewal that takes $takes seconds after $typesFor for the passcode: $isRenewed",
    async (row) => {
      refreshSession.mockResolvedValue(false);
      onExpired.mockImplementationOnce(async () => {
        isTyping.next(row.typesFor > 0);
        await delay(row.typesFor * SECOND);
        isTyping.next(false);
        await delay(row.takes * SECOND);
        sessionBeganAt = Date.now();
      });
      const answer = refuse();
      await vi.advanceTimersByTimeAsync(200 * SECOND);
      expect(await answer).toBe(row.isRenewed);
    },
  );

  it.each([
    { when: "before it is refused", asleep: [NIGHT_MS, 0] },
    { when: "before the session is renewed", asleep: [0, NIGHT_MS] },
  ])("sends nothing again if the phone has slept for a night $when", async ({ asleep: [first, then] }) => {
    const sentAt = Date.now();
    vi.setSystemTime(sentAt + first);
    refreshSession.mockImplementationOnce(async () => {
      vi.setSystemTime(Date.now() + then);
      return false;
    });
    expect(await session.onRefusal(sentAt)).toBe(false);
    expect(onExpired).toHaveBeenCalledOnce();
  });

  it("of what was sent before the renewal needs no question", async () => {
    const sentAt = Date.now();
    vi.advanceTimersByTime(SECOND);
    refreshSession.mockResolvedValue(false);
    await refuse();
    vi.advanceTimersByTime(20 * SECOND);
    expect(await session.onRefusal(sentAt)).toBe(true);
    expect(refreshSession).toHaveBeenCalledOnce();
  });
});
