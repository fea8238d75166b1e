/*
 * Checks that a sheet opens and closes by its id, and what its callbacks are told. The helper
 * renders a sheet called "amount" whose child prints the payload it reads from the context. Most
 * calls to show and hide are awaited, because they settle only when the window reports that it has
 * come or gone.
 */
import { Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { QuarvelActionSheet, type QuarvelActionSheetProps } from "./QuarvelActionSheet";
import { SheetManager } from "./sheetManager";
import { useSheetPayload } from "./sheetPayload";

const Amount = () => <Text>{`Pay $${useSheetPayload<number>()}`}</Text>;

const onScreen = (props?: Partial<QuarvelActionSheetProps>) =>
  render(
    <SafeAreaProvider>
      <QuarvelActionSheet id="amount" accessibilityLabel="Amount" {...props}>
        <Amount />
      </QuarvelActionSheet>
    </SafeAreaProvider>,
  );

it("opens with what it is shown with, and tells its screen when it has come and gone", async () => {
  const told: unknown[] = [];
  const screen = await onScreen({
    onOpen: (payload) => told.push(["open", payload]),
    onClose: (payload) => told.push(["closed", payload]),
  });
  // The sheet is mounted and registered by now, but nothing is drawn until it is shown.
  expect(screen.getByRole("dialog").elements()).toHaveLength(0);

  await SheetManager.show("amount", 40);
  await expect.element(screen.getByRole("dialog", { name: "Amount" })).toHaveTextContent("Pay $40");
  await SheetManager.hide("amount", "saved");
  // The callbacks run in the same turn that settles the promises, so the list is complete as soon
  // as the awaited hide returns.
  expect(told).toEqual([
    ["open", 40],
    ["closed", "saved"],
  ]);
  await expect.element(screen.getByRole("dialog")).not.toBeInTheDocument();
});

it("can be closed by the customer", async () => {
  const onClose = vi.fn();
  await onScreen({ onClose });
  await SheetManager.show("amount");
  await userEvent.keyboard("{Escape}");
  // A close by the customer carries no payload, even if the sheet was shown with one.
  await vi.waitFor(() => expect(onClose).toHaveBeenCalledExactlyOnceWith(undefined));
});

it("stays open while it saves", async () => {
  const onClose = vi.fn();
  const screen = await onScreen({ onClose, isSaving: true });
  await SheetManager.show("amount");
  await userEvent.keyboard("{Escape}");
  // Presses near the page's top left corner, outside the sheet; force skips the checks made before
  // a click.
  await userEvent.click(document.body, { position: { x: 5, y: 5 }, force: true });
  await expect.element(screen.getByRole("dialog")).toBeVisible();
  // Saving holds back the customer but not the code: this hide still works, and the single onClose
  // shows that neither Escape nor the click had closed the sheet.
  await SheetManager.hide("amount");
  expect(onClose).toHaveBeenCalledOnce();
});

it("stays closed when it is hidden before its delay is over", async () => {
  const screen = await onScreen({ delayActionSheetDraw: true, delayActionSheetDrawTime: 20 });
  // Not awaited, so that hide comes within the 20 ms. Hide withdraws the wish to open, and show
  // then finds it gone and resolves without opening.
  const shown = SheetManager.show("amount");
  await SheetManager.hide("amount");
  await shown;
  expect(screen.getByRole("dialog").elements()).toHaveLength(0);
});

it("does not keep anybody waiting for a sheet that is not there", async () => {
  // No sheet answers to either id here: hide does nothing and show only logs a warning, and both
  // resolve.
  await SheetManager.hide("amount");
  await SheetManager.show("elsewhere");
  const screen = await onScreen();
  // Without a delay the sheet counts as open at once, so the hide that follows has something to
  // wait for. Unmounting then releases whatever still waits, as the window may no longer report
  // that it is gone.
  SheetManager.show("amount");
  const hidden = SheetManager.hide("amount");
  await screen.unmount();
  await hidden;
});
