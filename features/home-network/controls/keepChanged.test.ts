/*
 * A confirmed change is laid over a card in both cases, but only a card that carries the changed
 * field and contradicts it makes the app ask again.
 */
import { withConfirmedThings } from "@quarvel/features/home-network/household";
import { expect, it, onTestFinished, vi } from "vitest";
import { ASK_AGAIN, keepChanged } from "./keepChanged";

const macId = "02:c9:e9:92:20:03";

it.each([
  { what: "nothing of a priority", told: { macId, status: "Active" }, asks: false },
  { what: "the old priority", told: { macId, isPriority: false }, asks: true },
])("asks again for cards that tell $what: $asks", async ({ told, asks }) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const askAgain = vi.spyOn(ASK_AGAIN, "cards").mockReturnValue(undefined);
  askAgain.mockClear();
  keepChanged<{ isPriority?: boolean }>({
    thing: `priority of ${macId}`,
    ban: "318820417",
    // A missing `isPriority` reads as false here, so without the look at the card's own keys the
    // first case would ask again too.
    isMade: ({ isPriority = false }) => isPriority,
    changed: { macId, isPriority: true },
  });
  expect(withConfirmedThings("cards", "318820417", [told])).toEqual([{ ...told, isPriority: true }]);
  // The timers are faked, so these 200 seconds pass at once.
  await vi.advanceTimersByTimeAsync(200_000);
  expect(askAgain.mock.calls.length > 0).toBe(asks);
});
