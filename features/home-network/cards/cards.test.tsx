/*
 * Renders the cards in the app, presses them as a customer would, and checks the callbacks, links,
 * navigation and analytics that follow. The spies on analytics let the real methods run and only
 * record their calls. The hooks for links and failed tasks are tested through a small component
 * that hands their callback to a row, because a hook needs a component to run in.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { holdNavigation, renderInApp } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import {
  BanSwitcher,
  CommonCardCta,
  DataUsageTrend,
  DeviceDataUsageCard,
  useHandleLinking,
  useTieredSnackbarErrors,
} from ".";

const homes = [
  { ban: "318851140", address: "907 Larkspur Avenue" },
  { ban: "318851157", address: "23 Heron Point Road" },
];

/** What a card without analytics must not send: events that name neither page nor link. */
function nameless() {
  // The spies must be in place before the press that is tested. The function returned reads their
  // records when it is run, so call it last.
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mock;
  const pages = vi.spyOn(AnalyticsManager, "sendRNPageLoad").mock;
  return () => [...clicks.calls, ...pages.calls].filter(([event]) => !event);
}

it("lets a customer with several homes choose one, and shows nothing for one home", async () => {
  // Both switchers share `onBanChange`, so the count of one call below covers the two of them.
  const [onBanChange, onClose] = [vi.fn(), vi.fn()];
  const reported = nameless();
  const app = await renderInApp(
    <>
      <BanSwitcher accounts={homes} onBanChange={onBanChange} onClose={onClose} />
      <BanSwitcher accounts={[{ ban: "1", address: "Only home" }]} onBanChange={onBanChange} />
    </>,
  );
  await app.getByRole("button", { name: /907 Larkspur/ }).click();
  // No home was picked beforehand, and the first in the list counts as chosen.
  await expect.element(app.getByRole("radio", { name: /907 Larkspur/ })).toBeChecked();
  await app.getByRole("radio", { name: /23 Heron/ }).click();
  expect(onBanChange).toHaveBeenCalledExactlyOnceWith("318851157");
  expect(onClose).toHaveBeenCalledOnce();
  expect(reported()).toEqual([]);
  expect(app.getByText("Only home").query()).toBeNull();
});

it("follows a row's action for its home, unless the row has a press of its own", async () => {
  const onPress = vi.fn();
  const reported = nameless();
  const action = { link: { url: "native://outage" } };
  // The count is 1: the second device is offline, and the third is left out for its `isRG`
  // although it is online.
  const devices = [{ online: true }, { online: false }, { online: true, isRG: true }];
  const app = await renderInApp(
    <>
      <CommonCardCta label="Devices: [[X]]" devices={devices} action={action} onPress={onPress} />
      <CommonCardCta label="Outage" action={action} ban="318851157" navParams={{ zoom: 3 }} />
    </>,
  );
  await app.getByRole("button", { name: "Devices: 1" }).click();
  await app.getByRole("button", { name: "Outage" }).click();
  expect(onPress).toHaveBeenCalledOnce();
  // Holds one link for two presses, so the row with its own `onPress` did not follow its action.
  // `runCardAction` merges the home and `navParams` into `pageParams`.
  expect(app.links()).toMatchObject([{ url: "native://outage", pageParams: { ban: "318851157", zoom: 3 } }]);
  expect(reported()).toEqual([]);
});

it("tells a trend's direction in words, and none after a period without usage", async () => {
  // The change of -12.4 is read out as a rounded 12, with the direction as a word instead of a
  // sign. An infinite change is what a division by zero earlier usage gives.
  const app = await renderInApp(
    <>
      <DataUsageTrend usage="31" change={-12.4} />
      <DataUsageTrend usage="4" change={Number.POSITIVE_INFINITY} />
    </>,
  );
  await expect.element(app.getByRole("img", { name: "Down 12%" })).toBeVisible();
  expect(app.getByText(/Infinity/).query()).toBeNull();
});

it("offers a retry at the first failure, gives up at the second, and begins anew after a success", async () => {
  // Rejects at each run, except where a single success is queued further down.
  const task = vi.fn().mockRejectedValue(new Error("down"));
  function Loader() {
    const retry = { text: "No details", linkText: "Try again" };
    const { runWithTieredErrors } = useTieredSnackbarErrors(task, retry, { text: "Try later" });
    return <CommonCardCta label="Load" onPress={runWithTieredErrors} />;
  }
  const app = await renderInApp(<Loader />);
  await app.getByText("Load").click();
  await app.getByText("Try again").click();
  await expect.element(app.getByText("Try later")).toBeVisible();

  // Serves one run only. The first press below succeeds and resets the count of failures, and the
  // second fails again.
  task.mockResolvedValueOnce(undefined);
  await app.getByText("Load").click();
  await app.getByText("Load").click();
  // Without the reset this third failure would show "Try later".
  await expect.element(app.getByText("No details")).toBeVisible();
});

it.each([
  {
    path: "DeviceDetailsPage",
    opens: { name: "DeviceDetailsPage", params: { accountNumber: "1", macId: "2" } },
  },
  { path: undefined, opens: undefined },
])("reports a server's link to $path, and follows it if it can", async ({ path, opens }) => {
  const link = { type: "nativeRefId", path, analytics: { linkClick: { linkName: "Details" } } };
  const Link = () => <CommonCardCta label="Details" onPress={useHandleLinking(link, "1", { macId: "2" })} />;
  const app = await renderInApp(<Link />);
  const report = vi.spyOn(AnalyticsManager, "sendRNImpressionClick");
  const opened = holdNavigation();
  await app.getByRole("button", { name: "Details" }).click();
  expect(report).toHaveBeenCalledExactlyOnceWith({ linkName: "Details" });
  // The wrapping object lets one assertion cover both a partial match of the parameters and no
  // navigation at all.
  expect({ opens: opened() }).toMatchObject({ opens });
});

// A share of 0.4 would round to 0 and look like no usage, so it has wording of its own. A true 0
// stays "0%".
it.each([
  { percentOfTotal: 0.4, says: "<1% of total usage" },
  { percentOfTotal: 0, says: "0% of total usage" },
  { percentOfTotal: 32.6, says: "33% of total usage" },
])("says of a share of $percentOfTotal percent: $says", async ({ percentOfTotal, says }) => {
  const usage = { percentOfTotal, percentOfTotalMessage: "of total usage" };
  const app = await renderInApp(<DeviceDataUsageCard deviceLabel="Floor lamp" {...usage} />);
  // An exact match also fails on extra signs or words around the share.
  await expect.element(app.getByText(says, { exact: true })).toBeVisible();
});
