/*
 * Drags the feedback button with hand-made pointer events and then presses it. The drag shows that
 * the button stops at the screen edge and that moving it opens nothing; the press shows that the
 * survey address carries the replay id.
 */
import { appConfig } from "@quarvel/core/config";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { DraggableFeedbackButton } from "./DraggableFeedbackButton";

const pointer = (type: string, x: number, y: number) =>
  new PointerEvent(type, {
    bubbles: true,
    clientX: x,
    clientY: y,
    pointerId: 1,
    buttons: 1,
    isPrimary: true,
  });

it("moves with the finger as far as the screen goes, and opens the survey when pressed", async () => {
  const open = vi.spyOn(urlNavigationHandler, "handleNavigate").mockReturnValue(undefined as never);
  const screen = await render(
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <View style={{ height: 844 }}>
          <DraggableFeedbackButton />
        </View>
      </SafeAreaProvider>
    </GestureHandlerRootView>,
  );
  const button = screen.getByRole("button", { name: "Give feedback" });
  const before = button.element().getBoundingClientRect();
  button.element().dispatchEvent(pointer("pointerdown", before.x + 9, before.y + 9));
  // The first move of 20 passes the drag threshold of 8, and the last would carry the button far
  // off screen. It rests 16 from the right and is 48 wide, so it starts at width - 64; the limit
  // of 80 - width stops it at 16.
  for (const step of [20, 60, 5000]) {
    button.element().dispatchEvent(pointer("pointermove", before.x + 9 - step, before.y + 9));
  }
  button.element().dispatchEvent(pointer("pointerup", before.x - 5000, before.y + 9));
  await expect.poll(() => button.element().getBoundingClientRect().x).toBe(16);
  expect(open).not.toHaveBeenCalled();

  // Set after rendering, which works because the address is put together at the moment of the
  // press.
  appConfig.quantumMetricSid = "replay-7";
  await button.click();
  expect(open.mock.lastCall?.[0].url).toMatch(/\/survey\/.*=replay-7$/);
});
