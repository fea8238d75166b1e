/*
 * Checks the rhythm of createPoller against a fake clock. The questions of a test's poller stay
 * open until the test settles them by hand, so it decides when an answer comes and in which order.
 * The number of questions then shows whether the poller has planned another one.
 */
import { endSession } from "@quarvel/core/session";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createPoller, type Poller, type PollerOptions } from ".";

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function polling(options: Partial<PollerOptions<string>> = {}) {
  const questions: PromiseWithResolvers<string>[] = [];
  const heard: string[] = [];
  const poller = createPoller({
    ask() {
      const question = Promise.withResolvers<string>();
      questions.push(question);
      return question.promise;
    },
    onAnswer: (answer) => heard.push(answer),
    intervalMs: 1000,
    ...options,
  });
  return { poller, questions, heard };
}

it("waits for a slow answer before it asks again, and goes on after a failure", async () => {
  const { poller, questions } = polling();
  poller.start();
  // Without effect on a running poller. A second timer would have sent a second question by the
  // time they are counted.
  poller.start();
  await vi.advanceTimersByTimeAsync(9000);
  expect(questions).toHaveLength(1);
  questions[0]?.reject(new Error("offline"));
  await vi.advanceTimersByTimeAsync(1000);
  expect(questions).toHaveLength(2);
});

it("drops an answer that a newer question has overtaken", async () => {
  const { poller, questions, heard } = polling();
  poller.askNow();
  poller.askNow();
  questions[1]?.resolve("online");
  questions[0]?.resolve("rebooting");
  // One interval after the answer the third question is due. Had the overtaken one planned a
  // question too, there would be four.
  await vi.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual(["online"]);
  expect(questions).toHaveLength(3);
});

it.each([
  { when: "it is stopped", end: (poller: Poller) => poller.stop(), timeouts: 0 },
  { when: "the customer leaves", end: () => endSession(), timeouts: 0 },
  { when: "its time is up", end: () => vi.advanceTimersByTime(5000), timeouts: 1 },
])("neither hears nor asks once $when", async ({ end, timeouts }) => {
  const onTimeout = vi.fn();
  const { poller, questions, heard } = polling({ timeoutMs: 5000, onTimeout });
  poller.askNow();
  // The question is still open at the end of the run, so its later answer reaches the poller and
  // has to be dropped there.
  end(poller);
  questions[0]?.resolve("online");
  await vi.advanceTimersByTimeAsync(9000);
  expect([heard, questions.length, poller.isRunning]).toEqual([[], 1, false]);
  expect(onTimeout).toHaveBeenCalledTimes(timeouts);
});

it("can be stopped by an answer", async () => {
  // This stop comes between the answer and the planning of the next question, so the poller must
  // check its signal again after the callback.
  const { poller, questions } = polling({ onAnswer: () => poller.stop() });
  poller.askNow();
  questions[0]?.resolve("online");
  await vi.advanceTimersByTimeAsync(9000);
  expect(questions).toHaveLength(1);
});
