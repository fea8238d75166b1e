/*
 * Checks that the player appears once the answer has a payload, that an empty or failed answer
 * leaves nothing on the page and is logged once, and that a late answer for an earlier address is
 * dropped. Each test replaces the request with a spy of its own.
 */
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { lotties } from "@quarvel/ui/design-system/animation";
import { afterEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { DynamicLottieView } from "./DynamicLottieView";

// Puts the real functions back, so that one test's answers and counted calls do not reach the
// next.
afterEach(() => vi.restoreAllMocks());

const answerWith = (payload: unknown) =>
  vi.spyOn(network, "sendRequest").mockResolvedValue({ payload } as never);

it("plays what is there", async () => {
  answerWith(lotties.checkmark);
  const screen = await render(<DynamicLottieView baseUrl="https://a" path="/b.json" testID="player" />);
  await expect.element(screen.getByTestId("player")).toBeInTheDocument();
});

it.each([
  {
    answer: "nothing",
    // A function, so that the spy is set when its own test runs. Set while the table is built, it
    // would be replaced by the next row's.
    arrange: () => answerWith(undefined),
    said: "Failed to fetch content from https://a/b.json",
  },
  {
    answer: "an error",
    arrange: () => vi.spyOn(network, "sendRequest").mockRejectedValue(new Error("404")),
    said: "Failed to fetch content from https://a/b.json$: 404",
  },
])("leaves its place empty when the answer is $answer, and logs it", async ({ arrange, said }) => {
  const info = vi.spyOn(logger, "info");
  arrange();
  const screen = await render(<DynamicLottieView baseUrl="https://a" path="/b.json" testID="player" />);
  // Waits for the log first: before the answer is in, a missing player would prove nothing.
  await vi.waitFor(() => expect(info).toHaveBeenCalledExactlyOnceWith(said));
  expect(screen.getByTestId("player").elements()).toHaveLength(0);
});

it("does not listen to the answer of an older address", async () => {
  // Settled by hand, so that the answers can arrive in the reverse order of the requests.
  const answers = [Promise.withResolvers(), Promise.withResolvers()];
  const asked = vi.spyOn(network, "sendRequest");
  for (const { promise } of answers) asked.mockReturnValueOnce(promise as never);
  const screen = await render(<DynamicLottieView baseUrl="https://a" path="/old.json" testID="player" />);
  await screen.rerender(<DynamicLottieView baseUrl="https://a" path="/new.json" testID="player" />);
  // The new address has nothing and the old one has an animation, so the player would appear if
  // the old answer still counted.
  answers[1]!.resolve({ payload: undefined });
  answers[0]!.resolve({ payload: lotties.checkmark });
  await Promise.all(answers.map(({ promise }) => promise));
  expect(screen.getByTestId("player").elements()).toHaveLength(0);
});
