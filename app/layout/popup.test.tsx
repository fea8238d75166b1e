/*
 * Opens the shared error popup from a small screen inside the app and checks that the end of the
 * session takes it away.
 */
import { endSession } from "@quarvel/core/session";
import { renderInApp } from "@quarvel/testing/screens";
import { PopupModalContext } from "@quarvel/ui/library/popup";
import { useContext } from "react";
import { Button } from "react-native";
import { expect, it } from "vitest";

/**
 * Takes the function from the context as real screens do, so the popup appears only with its
 * provider above the screen.
 */
function AnyScreen() {
  const { toggleErrorModal } = useContext(PopupModalContext);
  return <Button title="Save" onPress={() => toggleErrorModal({ titleText: "Not saved" })} />;
}

it("shows the popup that any screen asks for, until the customer leaves", async () => {
  const app = await renderInApp(<AnyScreen />, { customer: "jane" });
  await app.getByRole("button", { name: "Save" }).click();
  await expect.element(app.getByText("Not saved")).toBeVisible();
  // The popup is still open here and nobody presses its button, so only the end of the session can
  // remove it.
  endSession();
  await expect.element(app.getByText("Not saved")).not.toBeInTheDocument();
});
