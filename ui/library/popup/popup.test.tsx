/*
 * Tests the shared popup from a screen's side: a press on "Open" calls the popup's functions
 * through the context, and the dialog is then read or pressed. The real provider is used, so the
 * state and the window are tested together.
 */
import { useContext } from "react";
import { Pressable, Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { PopupModalProvider } from "./PopupModalProvider";
import { PopupModalContext, type PopupModalState } from "./popupState";

/**
 * Hands the context value to the test from a press handler, as the popup's functions change state
 * and must not run during render.
 */
function Screen({ onOpen }: { onOpen: (popup: PopupModalState) => void }) {
  const popup = useContext(PopupModalContext);
  return (
    <Pressable accessibilityRole="button" onPress={() => onOpen(popup)}>
      <Text>Open</Text>
    </Pressable>
  );
}

/**
 * Renders the screen within the provider and returns it after the press, ready for looking up the
 * dialog.
 */
async function opened(onOpen: (popup: PopupModalState) => void) {
  const screen = await render(
    <SafeAreaProvider>
      <PopupModalProvider>
        <Screen onOpen={onOpen} />
      </PopupModalProvider>
    </SafeAreaProvider>,
  );
  await screen.getByText("Open").click();
  return screen;
}

// The words are the dialog's text content, which joins title and button without a space, as in "It
// failedOK".
it.each<{ popup: string; onOpen: (popup: PopupModalState) => void; words: string }>([
  {
    popup: "an error without words",
    onOpen: (popup) => popup.toggleErrorModal(),
    words: "Something isn't working quite right.Got it",
  },
  {
    popup: "a warning with callbacks only",
    onOpen: (popup) => popup.toggleWarningModal({ onBtnPress: () => {} }),
    words: "Stay outGo to Support page",
  },
  {
    popup: "an error after a warning",
    // Both calls come from one press. The second must replace the first entirely: a description
    // left from the warning would stand between "It failed" and "OK".
    onOpen(popup) {
      popup.toggleWarningModal({ titleText: "Leave?", descriptionText: "The test still runs." });
      popup.toggleErrorModal({ titleText: "It failed", btnText: "OK" });
    },
    words: "It failedOK",
  },
])("$popup reads '$words'", async ({ onOpen, words }) => {
  const screen = await opened(onOpen);
  await expect.element(screen.getByRole("dialog")).toHaveTextContent(words);
});

// Only the second callback is given, so the button's words are the default ones. The dialog must
// be gone as well, which shows that the press both closed it and called back.
it("a button closes the popup and does its work", async () => {
  const onSecondBtnPress = vi.fn();
  const screen = await opened((popup) => popup.toggleWarningModal({ onSecondBtnPress }));
  await screen.getByRole("button", { name: "Go to Support page" }).click();
  expect(onSecondBtnPress).toHaveBeenCalledOnce();
  await expect.element(screen.getByRole("dialog")).not.toBeInTheDocument();
});
