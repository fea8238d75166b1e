/*
 * Checks in a browser where the focus goes as windows open over each other and close again, and
 * that a sheet with stops can be worked without dragging. The first test follows one path from
 * page to sheet to popup and back, so each step depends on the state the one before has left.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { createRef, useState } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import type { BottomSheetHandle } from "./BottomSheetInteractive";
import { Modal } from "./Modal";

/**
 * The popup and the sheet have separate states, so closing the popup leaves the sheet open below
 * it. The popup's first button has no handler; only "Keep it", Back or Escape closes it here.
 */
function Downtime() {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  return (
    <SafeAreaProvider>
      <Button label="Set downtime" onPress={() => setIsSheetOpen(true)} />
      {/* It stands before the sheet that it opens over. */}
      <Modal
        variation="popup"
        visible={isPopupOpen}
        onClose={() => setIsPopupOpen(false)}
        showActionButtons
        primaryButton={{ text: "Remove it" }}
        secondaryButton={{ text: "Keep it", onPress: () => setIsPopupOpen(false) }}
      />
      <Modal
        variation="bottomSheet"
        isVisible={isSheetOpen}
        headerText="Downtime"
        onCloseModal={() => setIsSheetOpen(false)}
      >
        <Button label="Remove" onPress={() => setIsPopupOpen(true)} />
      </Modal>
    </SafeAreaProvider>
  );
}

it("a window holds the focus, lies over the one it was opened from, and gives the focus back", async () => {
  const screen = await render(<Downtime />);
  // Without `exact`, "Remove" would also match "Remove it".
  const button = (name: string) => screen.getByRole("button", { name, exact: true });
  const sheet = screen.getByRole("dialog", { name: "Downtime" });
  await button("Set downtime").click();
  await expect.element(button("Close")).toHaveFocus();
  // The sheet has two stops for the Tab key, so the second Tab comes round to "Close" and does not
  // leave for the page.
  await userEvent.tab();
  await expect.element(button("Remove")).toHaveFocus();
  await userEvent.tab();
  await expect.element(button("Close")).toHaveFocus();

  await button("Remove").click();
  await expect.element(button("Remove it")).toHaveFocus();
  await button("Keep it").click();
  await expect.element(button("Remove")).toHaveFocus();
  // The popup is opened a second time to be closed by Escape. Each Escape may close the topmost
  // window only: first the popup, with the sheet still there, then the sheet.
  await button("Remove").click();
  await expect.element(button("Remove it")).toHaveFocus();
  await userEvent.keyboard("{Escape}");
  await expect.element(button("Remove it")).not.toBeInTheDocument();
  await expect.element(sheet).toBeVisible();
  await userEvent.keyboard("{Escape}");
  await expect.element(sheet).not.toBeInTheDocument();
  await expect.element(button("Set downtime")).toHaveFocus();
});

it("a sheet with stops is moved with its handle too, and is out of reach when it is closed", async () => {
  const sheet = createRef<BottomSheetHandle>();
  const onChange = vi.fn();
  const screen = await render(
    <Modal variation="bottomSheetInteractive" ref={sheet} snapPoints={[120, "50%"]} onChange={onChange}>
      <Button label="Directions" />
    </Modal>,
  );
  const handle = screen.getByRole("button", { name: "Make the sheet higher or lower" });
  await handle.click();
  await handle.click();
  // The sheet starts at stop 0. The first press takes it up to stop 1, and the next, at the
  // highest stop, back to 0; each move is reported once.
  expect(onChange.mock.calls).toEqual([[1], [0]]);
  // No prop holds this sheet's visibility, so it is closed and opened again through its ref.
  sheet.current?.close();
  await expect.element(screen.getByRole("button", { name: "Directions" })).not.toBeInTheDocument();
  sheet.current?.expand();
  await expect.element(screen.getByRole("button", { name: "Directions" })).toBeVisible();
});
