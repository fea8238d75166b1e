/*
 * Runs the tray in a real browser, inside a small screen that owns its visibility as an app would.
 * The tests cover toasts inside the tray, closing through a header action, and the line under the
 * header.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useToastMessageInsideModal } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { Pressable, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ModalTray } from "./ModalTray";
import { ModalTrayTestIds } from "./modalTestIds";

/**
 * The tray hands its toast functions to `setToasts`, and the content reads them from
 * `toasts.current` at the time of the press. The 2000 points of empty space make sure that there
 * is something to scroll.
 */
function TrayScreen({ onCancel = () => {} }: { onCancel?: () => void }) {
  const [isVisible, setIsVisible] = useState(true);
  const [toasts, setToasts] = useToastMessageInsideModal();
  const cancel = () => {
    setIsVisible(false);
    onCancel();
  };
  return (
    <SafeAreaProvider>
      <ModalTray
        isVisible={isVisible}
        title="Devices"
        leftAction={{ text: "Cancel", onPress: cancel }}
        setToastMessagesFuncs={setToasts}
      >
        <Pressable onPress={() => toasts.current.genericShowToast?.({ title: "Saved" })}>
          <TextWithStyle text="Save" />
        </Pressable>
        <View style={{ height: 2000 }} />
      </ModalTray>
    </SafeAreaProvider>
  );
}

it("a tray shows its own toasts, over its content", async () => {
  const screen = await render(<TrayScreen />);
  await screen.getByText("Save", { exact: true }).click();
  // The name comes from the tray's title. Looking for the alert within the dialog proves that the
  // toast belongs to the tray and not to the page behind it.
  const dialog = screen.getByRole("dialog", { name: "Devices" });
  await expect.element(dialog.getByRole("alert")).toHaveTextContent("Saved");
});

it("a tray goes when its header's action says so", async () => {
  const onCancel = vi.fn();
  const screen = await render(<TrayScreen onCancel={onCancel} />);
  await screen.getByRole("button", { name: "Cancel" }).click();
  expect(onCancel).toHaveBeenCalledOnce();
  // Waits, since the window stays drawn until the sheet's closing motion is over.
  await expect.element(screen.getByRole("dialog")).not.toBeInTheDocument();
});

// The two offsets lie on either side of the tray's threshold of 10.
it.each([
  { offset: 9, isLineDrawn: false },
  { offset: 10, isLineDrawn: true },
])("content scrolled by $offset points: a line under the header is $isLineDrawn", async (row) => {
  const screen = await render(<TrayScreen />);
  // The test id sits on the action header; the border belongs to the view around it.
  const top = screen.getByTestId(ModalTrayTestIds.header).element().parentElement!;
  const line = () => getComputedStyle(top).borderBottomColor !== "rgba(0, 0, 0, 0)";
  const content = screen.getByTestId(ModalTrayTestIds.scrollContainer).element();
  // Scrolling well past the threshold first means that the line has to vanish again for offset 9,
  // rather than never having been drawn.
  content.scrollTop = 40;
  await expect.poll(line).toBe(true);
  content.scrollTop = row.offset;
  await expect.poll(line).toBe(row.isLineDrawn);
});
