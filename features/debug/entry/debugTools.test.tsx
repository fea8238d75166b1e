import { appConfig } from "@quarvel/core/config";
import { EnvConfigManager, environments } from "@quarvel/core/environment";
import { featureFlagsManager } from "@quarvel/core/flags";
import { storage } from "@quarvel/core/storage";
import { banOverrides, ctnOverrides } from "@quarvel/core/utils/overrides";
import type { DebugScreenName } from "@quarvel/features/debug/navigation";
import { setTrialActivationData } from "@quarvel/features/trial/state";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { showAlert } from "@quarvel/platform/alert";
import { setClipboard } from "@quarvel/platform/clipboard";
import { type Bench, renderScreen, type Situation } from "@quarvel/testing/screens";
import { afterEach, expect, it, vi } from "vitest";

vi.mock("@quarvel/platform/alert", { spy: true });
vi.mock("@quarvel/platform/clipboard", { spy: true });

// What testers set outlives a test, as it does the app's launches.
afterEach(() => {
  EnvConfigManager.updateAppConfig(environments[0]!);
  EnvConfigManager.updateRuntimeDebugData(
    { debugFeatureFlags: {}, debugExperiments: {}, webViewUrl: "" },
    false,
  );
  Object.assign(appConfig, { runtimeDebugEnabled: false, showCookiesOverlay: false, dummyNativeCtn: "" });
  banOverrides.clear();
  ctnOverrides.clear();
});

const open = (screen: DebugScreenName, situation?: Situation) =>
  renderScreen("DEBUG_STACK_NAME", { params: { screen }, ...situation });
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name, exact: true });

it("another environment is another site: whoever is signed in leaves first, and it is kept", async () => {
  const app = await open("CONFIG", { customer: "jane" });
  const logout = vi.spyOn(loginModule, "logout");
  const update = vi.spyOn(EnvConfigManager, "updateAppConfig");
  await button(app, "Environment: PROD").click();
  await button(app, "STAGE").click();
  await expect.poll(() => appConfig.brenlowBaseUrl).toMatch(/stage/);
  expect(logout.mock.invocationCallOrder[0]).toBeLessThan(update.mock.invocationCallOrder[0]!);
  expect(await storage.get("ENVIRONMENT_STORAGE")).toMatchObject({ label: "STAGE" });
});

it("a flag's override counts at once and for the next launches, until it is cleared", async () => {
  const flag = "SVC_ENABLE_FIND_STORE_FS";
  const app = await open("FEATURE_FLAGS");
  await app.getByRole("textbox", { name: "Filter" }).fill("find_store");
  await app.getByRole("switch", { name: flag }).click();
  expect(featureFlagsManager.getFeatureFlag(flag)).toBe(true);
  await app.getByRole("switch", { name: "Runtime debugging" }).click();
  expect(featureFlagsManager.getFeatureFlag(flag)).toBe(false);
  expect(await storage.get("RUNTIME_DEBUG_STORAGE_KEY")).toMatchObject({
    debugFeatureFlags: { [flag]: false },
  });

  await button(app, "Clear").click();
  expect(featureFlagsManager.getFeatureFlag(flag)).toBe(true);
  expect(await storage.get("RUNTIME_DEBUG_STORAGE_KEY")).toMatchObject({ debugFeatureFlags: {} });
});

it("an experiment gets a value that the service did not deliver, and overrides travel as text", async () => {
  const app = await open("EXPERIMENTS");
  await app.getByRole("textbox", { name: "Experiment" }).fill("EXP_AGNOSTIC_PDP");
  await app.getByRole("textbox", { name: "Value" }).fill("existing pdp");
  await expect.element(button(app, "Override")).toBeDisabled();
  await app.getByRole("textbox", { name: "Value" }).fill("existing_pdp");
  await button(app, "Override").click();
  appConfig.runtimeDebugEnabled = true;
  expect(featureFlagsManager.getExperiment("EXP_AGNOSTIC_PDP")).toBe("existing_pdp");

  await button(app, "Edit as text").click();
  const area = app.getByRole("textbox", { name: "Overrides" });
  await area.fill("{");
  await expect.element(app.getByText("Overrides: not a JSON record")).toBeVisible();
  await area.fill('{ "EXP_NEW": "b" }');
  await button(app, "Save").click();
  expect(featureFlagsManager.getExperiment("EXP_NEW")).toBe("b");
  expect(featureFlagsManager.getExperiment("EXP_AGNOSTIC_PDP")).not.toBe("existing_pdp");
});

it("a trigger is invoked as it was typed last", async () => {
  const invoke = vi.spyOn(realTimeUpdateService, "invokeRefresh").mockResolvedValue();
  const app = await open("REAL_TIME_UPDATE");
  await button(app, "CART_UPDATED").click();
  await app.getByRole("textbox").fill("CART_UPDATED ");
  await button(app, "Invoke Refresh").click();
  expect(invoke).toHaveBeenCalledExactlyOnceWith("CART_UPDATED ");
});

it("added accounts and a line go along with every request; the customer's own stay", async () => {
  const app = await open("RUNTIME", { customer: "jane" });
  const add = async (title: string, value: string) => {
    await app.getByRole("textbox", { name: title }).fill(value);
    await button(app, "Add")
      .nth(title === "Add BAN" ? 0 : 1)
      .click();
  };
  const own = loginModule.getAccountInfo()!.accounts![0]!.ban;
  await add("Add BAN", ` ${own}`);
  await expect.element(app.getByRole("textbox", { name: "Add BAN" })).toHaveValue(` ${own}`);
  await add("Add BAN", "111");
  await add("Add BAN", "222");
  await add("Add CTN", "5551234567");
  await expect.element(app.getByText("Existing").first()).toBeVisible();

  await button(app, "Reset BANs").click();
  await expect.element(app.getByText("111")).not.toBeInTheDocument();
  await expect.element(app.getByText(own)).toBeVisible();
  await add("Add BAN", "222");
  await add("Add BAN", "111");
  rootNavigation.navigate("ShopMakeoverFindStore");
  await expect
    .poll(async () => (await app.journal("skeleton")).at(-1)?.headers)
    .toMatchObject({ "test-ban": "222,111", "test-ctn": "5551234567" });
});

it.each(["555123456", "55512345678", "555-123456", "+555123456", "555 123456"])(
  "%s is no device number",
  async (typed) => {
    const app = await open("USE_MOCK_KOBRIX_CTN");
    await app.getByRole("textbox").fill(typed);
    await expect.element(button(app, "Save")).toBeDisabled();
  },
);

it("the stored trial is shown and copied, and ends when a tester wants", async () => {
  vi.mocked(showAlert).mockResolvedValue(true);
  vi.mocked(setClipboard).mockResolvedValue();
  const app = await open("TRY_QUARVEL");
  await button(app, "Show stored trial data").click();
  await expect.poll(() => vi.mocked(showAlert).mock.lastCall?.[0]).toMatchObject({ message: "(empty)" });

  await setTrialActivationData({ ban: "990100199", expirationDate: "2027-03-10" }, { store: true });
  await app.getByRole("textbox", { name: "Expiration date" }).fill("04/31/2027");
  await button(app, "Save expiration date").click();
  await expect.element(app.getByText("Invalid date.")).toBeVisible();
  await app.getByRole("textbox", { name: "Expiration date" }).fill("04/30/2027");
  await button(app, "Save expiration date").click();
  await expect.element(app.getByText("The trial ends on 2027-04-30")).toBeVisible();
  await button(app, "Show stored trial data").click();
  await expect
    .poll(() => vi.mocked(setClipboard).mock.lastCall?.[0])
    .toBe(JSON.stringify({ ban: "990100199", expirationDate: "2027-04-30" }, null, 2));
});

it("an override of the trial counts until it is taken back, also one that says no", async () => {
  const app = await open("TRY_QUARVEL");
  const choose = async (from: string, to: string) => {
    await button(app, `Installation of the eSIM: ${from}`).click();
    await button(app, to).click();
  };
  await choose("Not overridden", "Fails");
  await expect.poll(() => appConfig.tryQuarvelConfig).toEqual({ eSIMInstallationSuccessOverride: false });
  await choose("Fails", "Not overridden");
  await expect.poll(() => appConfig.tryQuarvelConfig).toEqual({});
});
