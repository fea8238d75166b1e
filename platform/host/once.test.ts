/*
 * Checks on real timers that a host's late answer or failure becomes one fallback call in
 * answerOnce, and lateness a timeout failure in answerWithin.
 */
import { expect, it, vi } from "vitest";
import { answerOnce, answerWithin } from "./once";

const later = (ms: number) => new Promise<string>((resolve) => setTimeout(resolve, ms, "flags"));

it.each([
  { when: "in time", asked: () => later(5), answer: "flags" },
  { when: "too late", asked: () => later(60), answer: "" },
  { when: "by failing", asked: () => Promise.reject(new Error("no such call")), answer: "" },
])("calls back once with '$answer' when the host answers $when", async ({ asked, answer }) => {
  const done = vi.fn();
  answerOnce(asked(), 30, "", done);
  // Outlasts the 60 ms answer, so that a second call to done would be seen.
  await later(90);
  expect(done.mock.calls).toEqual([[answer]]);
});

it("a host that says nothing has not said no", async () => {
  await expect(answerWithin(10, later(60))).rejects.toMatchObject({ name: "HttpFailure", reason: "timeout" });
  expect(await answerWithin(60, later(5))).toBe("flags");
});
