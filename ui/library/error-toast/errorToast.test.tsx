/*
 * Shows toasts through the overlay's functions and checks what a rendered host makes of them: the
 * words for each status, replacement and timing, types without a renderer, the reasons for going,
 * and the place beside the toasts of `ToastMessageProvider`. The overlay lives outside React, so a
 * toast can outlast the host that drew it.
 */
import { showToast, ToastMessageProvider } from "@quarvel/ui/library/toast";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { afterEach, expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { hideToast, showErrorToast, showErrorToastByStatus } from "./errorToast";
import { QuarvelErrorToast, type QuarvelErrorToastProps } from "./QuarvelErrorToast";
import { toastOverlay } from "./toastOverlay";

// Without this, a toast shown with `autoHide` off would still be there for the next test's host.
// It stops a pending timer as well.
afterEach(hideToast);

const host = (props?: QuarvelErrorToastProps) =>
  render(
    <SafeAreaProvider style={{ height: 800 }}>
      <QuarvelErrorToast {...props} />
    </SafeAreaProvider>,
  );

// Of these, only 404 counts as a client error. 399 and 500 lie just outside that range, and a
// missing status gets the general title too.
it.each([
  { status: 404, title: "We couldn't do that" },
  { status: 399, title: "Something went wrong" },
  { status: 500, title: "Something went wrong" },
  { status: undefined, title: "Something went wrong" },
])("a request that failed with $status is told as '$title' until it is closed", async ({ status, title }) => {
  const screen = await host();
  showErrorToastByStatus(status);
  await expect.element(screen.getByText(title)).toBeVisible();
  // The default type has a close button even though it also hides by itself, because
  // `showCloseButton` is true unless the host says otherwise.
  await screen.getByRole("button", { name: "close" }).click();
  await expect.element(screen.getByText(title)).not.toBeInTheDocument();
});

it("the next toast takes the last one's place and keeps its own time", async () => {
  const screen = await host();
  toastOverlay.show({ type: "warning", text1: "First", visibilityTime: 50 });
  showErrorToast("Second", "", "warning", false);
  // Waits past the first toast's 50 ms. If its timer were still running, it would fire now and
  // take "Second" away, which has no timer of its own.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await expect.element(screen.getByTestId("warning")).toHaveTextContent("Second");
  hideToast();
  await expect.element(screen.getByTestId("warning")).not.toBeInTheDocument();
});

it("a host with a type of its own leaves other types alone", async () => {
  // This replaces the default type, so `showErrorToast` without a type finds no renderer in this
  // host.
  const screen = await host({ customId: "tradeIn" });
  showErrorToast("For nobody");
  expect(screen.container.textContent).toBe("");
  showErrorToast("For trade-in", "", "tradeIn");
  await expect.element(screen.getByText("For trade-in")).toBeVisible();
});

it("tells each toast why it has gone", async () => {
  const screen = await host();
  const gone: string[] = [];
  const onGone = (reason: string) => gone.push(reason);
  toastOverlay.show({ type: "success", text1: "Paused", onGone });
  await expect.element(screen.getByText("Paused")).toBeVisible();
  toastOverlay.show({ type: "success", text1: "Gateway is back", autoHide: false, onGone });
  await expect.element(screen.getByText("Gateway is back")).toBeVisible();
  // This one has 20 ms and no successor, so it ends by its timer. The first two are still up when
  // the next `show` comes and therefore end as "replaced".
  toastOverlay.show({ type: "success", visibilityTime: 20, onGone });
  await expect.poll(() => gone).toEqual(["replaced", "replaced", "timeout"]);
});

it("stands above the toast of the page, so that both can be read", async () => {
  const screen = await render(
    <SafeAreaProvider style={{ height: 800 }}>
      <ToastMessageProvider bottomTabBarHeight={80}>
        <QuarvelErrorToast />
      </ToastMessageProvider>
    </SafeAreaProvider>,
  );
  // Measures the alert with these words at the moment of the call, so that polling can follow a
  // toast that is still moving.
  const edges = (words: string) =>
    screen.getByRole("alert").filter({ hasText: words }).element().getBoundingClientRect();
  showErrorToast("Your gateway is offline");
  showToast({ title: "Nothing was changed" });
  await expect.element(screen.getByText("Nothing was changed")).toBeVisible();
  // Vertical positions grow downwards, so the upper toast's bottom edge must have the smaller
  // number.
  await expect
    .poll(() => edges("Your gateway is offline").bottom)
    .toBeLessThan(edges("Nothing was changed").top);
});

it("stands in the newest window over the page, above that window's own toast, and stays when it closes", async () => {
  // Both containers stay in the tree and only the provider inside comes or goes, so a rerender
  // with fewer names closes a window and leaves the rest mounted. "popup" comes after "sheet" and
  // so counts as the newer one.
  const app = (...open: string[]) => (
    <SafeAreaProvider style={{ height: 800 }}>
      <ToastMessageProvider>
        <QuarvelErrorToast />
        {["sheet", "popup"].map((name) => (
          <View key={name} testID={name} style={{ height: 400 }}>
            {open.includes(name) && <ToastMessageProvider isInModal />}
          </View>
        ))}
      </ToastMessageProvider>
    </SafeAreaProvider>
  );
  const screen = await render(app("sheet", "popup"));
  const refusal = screen.getByText("Your card was refused");
  const inWindow = (name: string) => screen.getByTestId(name).getByText("Your card was refused");
  // `undefined` selects the default type, and false leaves out the timer, so the toast can only
  // move between windows here, not expire.
  showErrorToast("Your card was refused", "", undefined, false);
  await expect.element(inWindow("popup")).toBeVisible();
  showToast({ title: "Nothing was changed", toastCustomTimeout: 60 });
  const own = screen.getByText("Nothing was changed");
  await expect.element(own).toBeVisible();
  const edgesOf = (toast: typeof own) => toast.element().getBoundingClientRect();
  await expect.poll(() => edgesOf(refusal).bottom).toBeLessThan(edgesOf(own).top);

  // Closing the popup moves the toast to the sheet; closing that too brings it back to the page.
  await screen.rerender(app("sheet"));
  await expect.element(inWindow("sheet")).toBeVisible();
  await screen.rerender(app());
  await expect.element(inWindow("sheet")).not.toBeInTheDocument();
  await expect.element(refusal).toBeVisible();
});
