import { expect, it, vi } from "vitest";
import { answerOnce } from "./once";

const later = (ms: number) => new Promise<string>((resolve) => setTimeout(resolve, ms, "flags"));

it.each([
  { when: "in time", asked: () => later(5), answer: "flags" },
  { when: "too late", asked: () => later(60), answer: "" },
  { when: "by failing", asked: () => Promise.reject(new Error("no such call")), answer: "" },
])("calls back once with '$answer' when the host answers $when", async ({ asked, answer }) => {
  const done = vi.fn();
  answerOnce(asked(), 30, "", done);
  await later(90);
  expect(done.mock.calls).toEqual([[answer]]);
});
