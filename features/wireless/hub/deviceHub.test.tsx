import { AnalyticsManager } from "@quarvel/core/analytics";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderCard, renderInApp, renderScreen } from "@quarvel/testing/screens";
import { afterEach, describe, expect, it, vi } from "vitest";
import DevicesCarouselCard from "./carousel/DevicesCarouselCard";
import DeviceUpgradeCard from "./entries/DeviceUpgradeCard";
import InstallmentsCard from "./installments/InstallmentsCard";
import PlanSection from "./plan/PlanSection";
import ServiceCheckupCard from "./status/ServiceCheckupCard";
import SuspendedCard from "./status/SuspendedCard";

afterEach(() => vi.restoreAllMocks());

const JANE = "5550100142";
const THEO = "5550100143";
const OMAR = "5550100155";

const of = (lineNumber: string, customer = "jane") => ({
  customer,
  flagSet: "new" as const,
  params: { lineNumber },
});
const holdLinks = () => vi.spyOn(nativeFlowNavigationHandler, "navigate").mockImplementation(() => {});

describe("the pages", () => {
  it("lead from Jane's device to Theo's plan and back to the services", async () => {
    const app = await renderScreen("MainPage", { customer: "jane", flagSet: "new" });
    await app.getByRole("tab", { name: "Services" }).click();
    await app.getByRole("button", { name: /^Jane.*010-0142/ }).click();
    await app.getByRole("button", { name: /^Hotspot/ }).click();
    await expect.element(app.getByText("60 GB in your plan")).toBeVisible();
    await app.getByRole("button", { name: "See plan for Theo" }).click();
    await app.getByRole("button", { name: "See cost details" }).click();
    await expect.element(app.getByText("Theo, (555) 010-0143")).toBeVisible();
    await expect.element(app.getByText("$44.12")).toBeVisible();
    await app.getByRole("button", { name: "Close" }).last().click();

    rootNavigation.goBack();
    await expect.poll(() => rootNavigation.getCurrentRouteName()).toBe("wirelessDeviceDetailsPage");
    await app.getByRole("button", { name: /back/i }).last().click();
    await expect.poll(() => rootNavigation.getCurrentRouteName()).not.toMatch(/^wireless/);
  });

  it.each([
    { page: "wirelessDeviceDetailsPage", line: OMAR },
    { page: "wirelessPlanDetailsPage", line: OMAR },
    { page: "wirelessPlanDetailsPage", line: "" },
    { page: "DeviceTrevantOffersPage", line: OMAR },
    { page: "DeviceTrevantOffersPage", line: "" },
  ] as const)("$page shows Jane nothing of the line '$line'", async ({ page, line }) => {
    const app = await renderScreen(page, of(line));
    await expect.element(app.getByText(/^We can’t show/)).toBeVisible();
    expect(app.getByText(/Lumo/).query()).toBeNull();
  });

  it("open the offers from the dashboard's installments, and return there", async () => {
    const app = await renderScreen("MainPage", { customer: "jane" });
    await app.getByRole("tab", { name: "Services" }).click();
    await app.getByText("(555) 010-0143").last().click();
    await app.getByRole("button", { name: /Installment details/ }).click();
    await expect.element(app.getByText("This Lumo 10 is all yours.")).toBeVisible();
    rootNavigation.goBack();
    await expect.poll(() => rootNavigation.getCurrentRouteName()).toBe("WirelessDashboardMainPage");
  });

  it("show a line's progress toward an upgrade, then another's paid-off device", async () => {
    const app = await renderScreen("DeviceTrevantOffersPage", of(JANE));
    await expect.element(app.getByText("26 of 36 payments left")).toBeVisible();
    const [opened, clicks] = [holdLinks(), vi.spyOn(AnalyticsManager, "sendRNLinkClick")];
    await app.getByRole("button", { name: "Upgrade device" }).click();
    expect(opened.mock.lastCall?.[0].url).toBe("/buy/phones");
    expect(clicks.mock.lastCall?.[0]).toMatchObject({ optionalData: { items: [{ itemSku: "6712A" }] } });

    rootNavigation.navigate("DeviceTrevantOffersPage", { lineNumber: "555.010.0143" });
    await expect.element(app.getByText("This Lumo 10 is all yours.")).toBeVisible();
    expect(app.getByText(/payments left/).query()).toBeNull();
  });
});

it.each([
  {
    name: "DEVICE_PROTECTION_CARD",
    at: of(JANE),
    press: "Track replacement",
    to: { url: "/wireless/device-protection/track-replacement" },
  },
  {
    name: "DEVICE_HUB_ADDONS_CARD",
    at: of(JANE),
    press: /^Call Blocker Plus.*\$3\.99\/mo\./,
    to: { url: "/wireless/add-ons/call-blocker" },
  },
  {
    name: "DEVICE_HUB_INSTALLMENTS_CARD",
    at: of(THEO),
    press: "See upgrade options",
    to: { nativeFlowId: "earlyUpgradeStatus", lineNumber: THEO },
  },
  {
    name: "OPTIONS_AND_SETTINGS_CARD",
    at: of("5550100193", "cole"),
    press: /account lock/,
    to: { url: "native://accountLock", pageParams: { accountNumber: "004436729" } },
  },
  {
    name: "SUSPENDED_CARD",
    at: of("5550100184", "studio"),
    press: "Reactivate line",
    to: { url: "/acctmgmt/wireless/reactivate" },
  },
  { name: "SUSPENDED_CARD", at: of(OMAR, "omar"), press: "Make a payment", to: { url: "native://payment" } },
  { name: "MY_PLAN_CARD", at: of(JANE), press: "Change plan", to: { url: "/acctmgmt/planconfigurator" } },
])("$name follows $press", async ({ name, at, press, to }) => {
  const app = await renderCard(name, at);
  const opened = holdLinks();
  await app.getByRole("button", { name: press }).click();
  expect(opened.mock.calls).toMatchObject([{ 0: to }]);
});

describe("the plan card", () => {
  it("discloses a feature and reports the link in it", async () => {
    const roaming = { title: "Talk &amp; text", description: "<p>See https://example.com/rates\r\n</p>" };
    const app = await renderInApp(
      <PlanSection
        planFeaturesDictionary={{ roaming }}
        planDetails={{ featureKeys: ["unknown", "roaming"] }}
      />,
    );
    await app.getByRole("button", { name: "See plan details" }).click();
    const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    await app.getByRole("button", { name: "Talk & text" }).click();
    await expect.element(app.getByText("See https://example.com/rates")).toBeVisible();
    expect(clicks.mock.lastCall?.[0]).toMatchObject({
      linkName: "Expand_Talk &amp; text",
      linkDestinationUrl: "https://example.com/rates",
    });
  });

  it("says so when the costs are missing", async () => {
    const app = await renderInApp(<PlanSection costDetails={{ error: {} }} />);
    await app.getByRole("button", { name: "See cost details" }).click();
    await expect.element(app.getByText("We can’t show your costs right now")).toBeVisible();
  });
});

it("offers to unlock a locked account instead of upgrading", async () => {
  const app = await renderInApp(
    <DeviceUpgradeCard button={{ title: "Upgrade", url: "/buy" }} walStatus="LOCKED" />,
  );
  const opened = holdLinks();
  await app.getByRole("button", { name: "Upgrade" }).click();
  await expect.element(app.getByText("Your wireless account is locked")).toBeVisible();
  expect(opened).not.toHaveBeenCalled();
});

it("leaves out what a record lacks, and stands in for a broken picture", async () => {
  const app = await renderInApp(
    <>
      <DevicesCarouselCard devices={[{ subscriberNumber: JANE, imageUrl: "/content/devices/none.svg" }]} />
      <SuspendedCard title="On hold" isEligibleToReactivate />
      <ServiceCheckupCard diagnosticLabels={{ title: "Diagnostics" }} outages={[{ message: "Unlabelled" }]} />
      <InstallmentsCard paymentsLeft={{ paymentsLeftAmount: 0 }} />
    </>,
  );
  await expect.element(app.getByTestId("devicePicturePlaceholder")).toBeVisible();
  for (const words of ["On hold", "Diagnostics", "0"]) {
    await expect.element(app.getByText(words, { exact: true })).toBeVisible();
  }
  expect(app.getByText("Unlabelled").query()).toBeNull();
});
