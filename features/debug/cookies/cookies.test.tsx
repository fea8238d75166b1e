import { appConfig } from "@quarvel/core/config";
import { setClipboard } from "@quarvel/platform/clipboard";
import { renderInApp, renderScreen } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { CookiesPage } from "./CookiesPage";

vi.mock("@quarvel/platform/clipboard", { spy: true });

const calls = ["/first", "/second", "/third"].map((url, index) => ({
  url,
  requestTime: `10:0${index}`,
  requestCookies: `gtmntvap=stack${index}; brenlowmgw=${"x".repeat(40)}`,
  responseCookies: "",
}));

it("pages through the calls, and copies what is pressed", async () => {
  vi.mocked(setClipboard).mockResolvedValue();
  const app = await renderInApp(
    <CookiesPage networkCallCookies={calls} systemGtmntvap="west" systemBrenlowmgw="" onRefresh={() => {}} />,
  );
  const press = (name: string) => app.getByRole("button", { name, exact: true }).click();
  await press("Show Cookies Overlay");
  await expect.element(app.getByText("brenlowmgw: N/A - Was empty")).toBeVisible();
  await press("<");
  await press(">");
  await expect.element(app.getByText("1/2")).toBeVisible();
  await press(">>");
  await press(">");
  await expect.element(app.getByText("/third")).toBeVisible();

  await app.getByRole("button", { name: /gtmntvap: stack2/ }).click();
  expect(setClipboard).toHaveBeenLastCalledWith("stack2");
  await press("More");
  await expect.element(app.getByText(/REQUEST CCOKIES[\s\S]*brenlowmgw=x\.\.\.xxxx/)).toBeVisible();
});

it("lies over a screen while it is switched on", async () => {
  onTestFinished(() => void Object.assign(appConfig, { showCookiesOverlay: false }));
  const app = await renderScreen("ShopMakeoverFindStore");
  const overlay = app.getByRole("button", { name: "Show Cookies Overlay" });
  expect(overlay.elements()).toEqual([]);
  appConfig.showCookiesOverlay = true;
  await overlay.click();
  await expect.element(app.getByText("NETWORK CALLS")).toBeVisible();
  appConfig.showCookiesOverlay = false;
  await expect.element(app.getByText("NETWORK CALLS")).not.toBeInTheDocument();
});
