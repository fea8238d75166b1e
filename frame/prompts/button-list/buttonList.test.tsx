import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ButtonListActionSheet, buttonListActionSheetModule } from ".";

it("closes first and then opens what the customer chose", async () => {
  const navigate = vi.spyOn(nativeFlowNavigationHandler, "navigate").mockImplementation(() => {});
  const screen = await render(
    <SafeAreaProvider>
      <ButtonListActionSheet />
    </SafeAreaProvider>,
  );
  buttonListActionSheetModule.onUrlNavigate({
    url: "native://buttonListActionSheet?button-list-button-title=Pay%20now&button-list-button-action=%2Fpay&button-list-native-flow-id=oneClickPayment",
  });
  await screen.getByRole("button", { name: "Pay now" }).click();

  await expect.element(screen.getByText("Pay now")).not.toBeInTheDocument();
  await vi.waitFor(() =>
    expect(navigate.mock.calls).toEqual([[{ url: "/pay", nativeFlowId: "oneClickPayment" }]]),
  );
});
