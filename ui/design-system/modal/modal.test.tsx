/*
 * Runs the windows in a real browser and checks what a customer would notice: that they open,
 * close, hold back while saving, show toasts and take a double press once. Small owner components
 * keep the visibility in state, as a page would, because a window only asks to be closed. Two pure
 * functions, for the popup's height and the sheet's resting place, are checked with plain numbers.
 */
import { showToast, ToastMessageProvider } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { Pressable, Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { nearestStop } from "./BottomSheetInteractive";
import { Modal } from "./Modal";
import { maxPopupHeight } from "./PopupModal";

function Sheet({ onHidden }: { onHidden: () => void }) {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <SafeAreaProvider>
      <Modal
        variation="bottomSheet"
        isVisible={isVisible}
        headerText="Set downtime"
        accessibilityCloseButtonLabel="Close"
        onCloseModal={() => setIsVisible(false)}
        onModalHide={onHidden}
      >
        <Text>Bedtime</Text>
      </Modal>
    </SafeAreaProvider>
  );
}

it("a bottom sheet shows its content until it is closed, and tells when it is gone", async () => {
  const onHidden = vi.fn();
  const screen = await render(<Sheet onHidden={onHidden} />);
  await expect.element(screen.getByText("Bedtime")).toBeVisible();

  await screen.getByRole("button", { name: "Close" }).click();
  // The sheet tells that it is hidden only after it has sunk, so this has to wait.
  await vi.waitFor(() => expect(onHidden).toHaveBeenCalledOnce());
  await expect.element(screen.getByText("Bedtime")).not.toBeInTheDocument();
});

it("a bottom sheet stays open while it saves", async () => {
  const onClose = vi.fn();
  const sheet = (isSaving: boolean) => (
    <SafeAreaProvider>
      <Modal variation="bottomSheet" isVisible isSaving={isSaving} onCloseModal={onClose}>
        <Text>Address</Text>
      </Modal>
    </SafeAreaProvider>
  );
  // Both ways of closing are tried while saving. The rerender then changes nothing but `isSaving`,
  // and the same button works again, which shows that saving alone held it back.
  const screen = await render(sheet(true));
  const close = screen.getByRole("button", { name: "Close" });
  await close.click();
  await userEvent.keyboard("{Escape}");
  expect(onClose).not.toHaveBeenCalled();
  await screen.rerender(sheet(false));
  await close.click();
  expect(onClose).toHaveBeenCalledOnce();
});

it.each(["bottomSheet", "popup", "fullScreen"] as const)(
  "a toast stands over a %s, and on the page once that has closed",
  async (variation) => {
    // The popup reads `visible` and the bottom sheet `isVisible`; giving both lets one tree serve
    // every variation.
    const app = (isVisible: boolean) => (
      <SafeAreaProvider>
        <ToastMessageProvider>
          <Modal variation={variation} isVisible={isVisible} visible={isVisible}>
            <Text>Address</Text>
          </Modal>
        </ToastMessageProvider>
      </SafeAreaProvider>
    );
    const screen = await render(app(true));
    await expect.element(screen.getByText("Address")).toBeVisible();
    showToast({ title: "Not saved", showCloseButton: true });
    // Looking inside the dialog matters: a toast on the page below would also be found by its
    // text, yet lie under the window.
    await expect.element(screen.getByRole("dialog").getByText("Not saved")).toBeVisible();
    await screen.rerender(app(false));
    await expect.element(screen.getByRole("dialog")).not.toBeInTheDocument();
    // The toast was shown once, so it has to outlive the window and turn up on the page.
    await expect.element(screen.getByText("Not saved")).toBeVisible();
  },
);

function Choice({ variation, onChoose }: { variation: "bottomSheet" | "popup"; onChoose: () => void }) {
  const [isVisible, setIsVisible] = useState(true);
  // The owner closes the window at the first press, but the window is still on its way out when
  // the second one lands. That second press must not reach the button.
  const choose = () => {
    setIsVisible(false);
    onChoose();
  };
  return (
    <SafeAreaProvider>
      <Modal variation={variation} isVisible={isVisible} visible={isVisible}>
        <Pressable role="button" aria-label="Any" onPress={choose} style={{ height: 300 }} />
      </Modal>
    </SafeAreaProvider>
  );
}

it.each(["bottomSheet", "popup"] as const)("a double press in a %s chooses once", async (variation) => {
  const onChoose = vi.fn();
  const screen = await render(<Choice variation={variation} onChoose={onChoose} />);
  await screen.getByRole("button", { name: "Any" }).dblClick();
  expect(onChoose).toHaveBeenCalledOnce();
});

// At scale 1 the base height of 610 fits. At scale 2 it would be 1220, so the screen's limit
// holds: 844 less two margins of 24 is 796.
it.each([
  { fontScale: 1, screenHeight: 844, height: 610 },
  { fontScale: 2, screenHeight: 844, height: 796 },
])("a popup at font scale $fontScale is at most $height high", ({ fontScale, screenHeight, height }) => {
  expect(maxPopupHeight("medium", fontScale, screenHeight)).toBe(height);
});

it("a sheet that is let go rests at the nearest stop", () => {
  const stops = [120, 400, 700];
  // The middle between 120 and 400 is 260, so 259 falls back to the first stop and 261 goes on to
  // the second. Heights beyond either end, such as 0 and 900, rest at the outermost stop.
  expect([0, 259, 261, 900].map((height) => nearestStop(stops, height))).toEqual([0, 0, 1, 2]);
});
