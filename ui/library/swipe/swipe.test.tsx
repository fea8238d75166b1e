/*
 * Takes a card through two whole demonstrations, measuring where its text stands, then dismisses
 * it by its button.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { SwipeOrTapToDismiss } from "./SwipeOrTapToDismiss";
import { useSwipeToDeleteDemo } from "./useSwipeToDeleteDemo";

// The card is aside for a moment only.
const CLOSELY = { interval: 10 };

function IntroCard({ trigger, onDismiss }: { trigger: boolean; onDismiss: () => void }) {
  // The card starts to open 50 ms after the trigger and to close 400 ms after that, so at 450 ms.
  const demo = useSwipeToDeleteDemo({ trigger, delayBeforeSwipeLeft: 50, delayBeforeSwipeRight: 400 });
  return (
    <SwipeOrTapToDismiss {...demo} onDismiss={onDismiss}>
      <View style={{ height: 80, backgroundColor: "white" }}>
        <TextWithStyle text="New this month" />
      </View>
    </SwipeOrTapToDismiss>
  );
}

it("shows how it is swiped, each time it is asked to, and goes with a tap on its button", async () => {
  const onDismiss = vi.fn();
  const screen = await render(<IntroCard trigger={false} onDismiss={onDismiss} />);
  const left = () => Math.round(screen.getByText("New this month").element().getBoundingClientRect().left);
  const start = left();
  for (let round = 0; round < 2; round++) {
    await screen.rerender(<IntroCard trigger onDismiss={onDismiss} />);
    await expect.poll(left, CLOSELY).toBeLessThan(start);
    await expect.poll(left, CLOSELY).toBe(start);
    // Sets both flags back to false; without this the second round would change no flag, and the
    // slide effects wouldn't run again.
    await screen.rerender(<IntroCard trigger={false} onDismiss={onDismiss} />);
  }
  // Clicks the DOM element directly, because the card is closed again and a pointer would have to
  // uncover the button first.
  (screen.getByRole("button", { name: "Delete" }).element() as HTMLElement).click();
  expect(onDismiss).toHaveBeenCalledOnce();
});
