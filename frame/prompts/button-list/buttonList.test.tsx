/*
 * Follows a link through the module into the shared sheet state and on to the drawn buttons, in a
 * rendered component. The tests share that one state, and each leaves the sheet hidden for the
 * next.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ButtonListActionSheet, buttonListActionSheetModule, buttonListSheet } from ".";

/**
 * Decoded, this is one button, "Pay now", that leads to /pay with a flow id.
 */
const LINK =
  "native://buttonListActionSheet?button-list-button-title=Pay%20now&button-list-button-action=%2Fpay&button-list-native-flow-id=oneClickPayment";

it("closes first and then opens what the customer chose", async () => {
  const navigate = vi.spyOn(nativeFlowNavigationHandler, "navigate").mockImplementation(() => {});
  const screen = await render(
    <SafeAreaProvider>
      <ButtonListActionSheet />
    </SafeAreaProvider>,
  );
  // Not awaited: the module loads its parser first, and the click below waits for the button to
  // appear.
  buttonListActionSheetModule.onUrlNavigate({ url: LINK });
  await screen.getByRole("button", { name: "Pay now" }).click();

  await expect.element(screen.getByText("Pay now")).not.toBeInTheDocument();
  // Navigation waits for running interactions, so it may come only after the text has gone.
  await vi.waitFor(() =>
    expect(navigate.mock.calls).toEqual([[{ url: "/pay", nativeFlowId: "oneClickPayment" }]]),
  );
});

it("opens for no link without a button that leads somewhere", async () => {
  const show = vi.spyOn(buttonListSheet, "show");
  // The first link has no button at all and the second a title without an action. Awaiting each
  // call matters, since a sheet opened later would slip past the check.
  for (const query of ["", "?button-list-button-title=Pay"])
    await buttonListActionSheetModule.onUrlNavigate({ url: `native://buttonListActionSheet${query}` });
  expect(show).not.toHaveBeenCalled();
  show.mockRestore();
});

it("leaves with the customer whose choices it shows", async () => {
  // Registers the session-end handler that hides the sheet on logout.
  buttonListActionSheetModule.init();
  const screen = await render(
    <SafeAreaProvider>
      <ButtonListActionSheet />
    </SafeAreaProvider>,
  );
  buttonListActionSheetModule.onUrlNavigate({ url: LINK });
  // The sheet has to be seen open first, or the last check could pass before it ever appeared.
  await expect.element(screen.getByRole("button", { name: "Pay now" })).toBeVisible();
  await loginModule.logout();
  await expect.element(screen.getByText("Pay now")).not.toBeInTheDocument();
});
